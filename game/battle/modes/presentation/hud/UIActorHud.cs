/// <summary>What is drawn over a creature: health, energy, buffs, tribe.</summary>
public partial class UIActorHud : UIStatus
{
    /// <summary>All that is seen of it.</summary>
    public SceneObject offset;
    public Image imageFG;
    public Image imageElementIcon;
    public UIActorHudCost costHud;
    public UIHealthBar uiProgressHp;
    public UIAppliedBuffHolder hudHolder;

    public Color colorAlly = new(0, 1, 0);
    public Color colorFoe = new(1, 0, 0);

    /// <summary>In the world, from the creature's figure.</summary>
    public Vector3 positionOffset;

    public Creature Creature { get; private set; }

    /// <summary>Fights that nobody watches run with HUDs that show nothing.</summary>
    bool IsBare => offset == null;

    public void Initialize(Creature creature)
    {
        Initialize();
        Creature = creature;
        if (IsBare) return;
        imageFG.Tint = creature.Team == Team.Player1 ? colorAlly : colorFoe;
        imageElementIcon.Sprite = ResourceManager.GetSprite(creature.Tribe);
        positionOffset = creature.HeadPosition - creature.Position + AboveHead;
        hudHolder.Initialize(creature);
        uiProgressHp.Initialize(creature);
        costHud.Initialize(creature);
        Follow();
    }

    public override void Release()
    {
        base.Release();
        if (IsBare) return;
        hudHolder.Release();
        uiProgressHp.Release();
    }

    protected override void AfterFrame()
    {
        if (IsBare || Creature == null) return;
        Follow();
        MakeRoom();
        costHud.UpdateCost();
    }

    void Follow() => Transform.Position = (Creature.Skeleton?.Transform ?? Creature.Transform).Position + positionOffset;
}
