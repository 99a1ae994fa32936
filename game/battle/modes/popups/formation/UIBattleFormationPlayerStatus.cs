/// <summary>One side of a battle to come: who leads it and how strong it is.</summary>
public class UIBattleFormationPlayerStatus : Component, IWidget
{
    public Player player;
    public UIText textCp;
    public Skeleton skeleton;

    /// <summary>Lights up on the stronger side.</summary>
    public ActiveToggler toggleStronger;

    public int Power { get; private set; }

    public SceneObject Layout() => new(nameof(UIBattleFormationPlayerStatus), Place.Center(190, 230))
    {
        this,
        new SceneObject("Figure", Place.Bottom(0, 0).Offset(0, 62)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) },
        new SceneObject("Power", Place.BottomStrip(46))
        {
            Look.Slot(),
            new SceneObject("Stronger", Place.Fill.Inset(4, 3, 4, 4)) { new Image { Sprite = Look.Art("GaugeFill"), Tint = Look.Good, TakesPointer = false } }.ShownBy(out toggleStronger),
            Look.Icon(Place.Left(52, 52).Offset(-8, 0), "Img_Icon_Stat_Atk"),
            Look.Outlined(Place.Fill.Inset(44, 2, 14, 4)).As(out textCp),
        },
    };

    /// <param name="skins">What the tamer wears; null where none leads the creatures.</param>
    /// <param name="handicap">What the stage gives this side.</param>
    public void Initialuze(IReadOnlyList<string> skins, IEnumerable<UnitInfo> units, StatModifiers<StatType> handicap = null)
    {
        skeleton.SceneObject.Active = skins is not null;
        if (skins is not null)
        {
            skeleton.SetSkeletonAnimation(ResourceManager.TamerDefault.Name, loop: true, "Idle");
            skeleton.SetAttachments(skins);
            skeleton.Transform.LocalScale = new Vector3(player == Player.User ? 1 : -1, 1, 1);
        }
        Power = CombatPower.GetEnemyPower(units, handicap);
        textCp.text = UtilNumber.ToString(Power, 2);
    }
}
