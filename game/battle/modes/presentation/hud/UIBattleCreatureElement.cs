/*
 * Shows one creature on a card and turns a touch into its skill. Initialize hands the creature to
 * the health bar, the cost and the buffs and listens for used skills; Release takes that handler
 * off and clears Creature, after which EachFrame and OnClick do nothing. In between, EachFrame
 * asks the creature for its state and tells the animator whether to beckon. OnClick does not go by
 * the animation but checks the creature and the skill itself before casting.
 */
using KOL.Vantor.Table;

/// <summary>One of the player's creatures: how it is, and when a touch lets it cast its skill.</summary>
public partial class UIBattleCreatureElement : Component, IKeyIndexer
{
    /// <summary>
    /// Looked up once, as it is used every frame. The name must match the one in the animator's
    /// transitions.
    /// </summary>
    static readonly int ready = Animator.IdOf("Ready");

    public UIGrayscaleGroup uiGrayscaleGroup;
    public UIHealthBar uiHealthBar;
    public UISkillCost uiSkillCost;
    public Image imagePanel;
    public Image imageIcon;
    public Image imageElement;
    public Label textName;
    public Label textLevel;
    public Animator animator;
    public UISpawner_UIEffectObject uiSpawnerEffect;
    public UIAppliedBuffHolder uiBuffHolder;
    public ParticleRenderer[] idleEffects;

    /// <summary>
    /// What the card shows now, so that colours and effects are switched on a change and not every
    /// frame. Release leaves it, and the first frame of the next creature corrects it.
    /// </summary>
    bool isGrey;

    public Creature Creature { get; private set; }
    public BuffSystem BuffSystem => Creature.BuffSystem;
    public CreatureShortData CreatureShortData { get; private set; }

    /// <summary>The guid of the creature; empty without one.</summary>
    public string Key => Creature == null ? "" : Creature.Guid;

    /// <summary>Those who were summoned are in no save, so everything comes from how it went into the battle.</summary>
    public void Initialize(Creature creature)
    {
        Creature = creature;
        var info = creature.Info;
        CreatureShortData = new CreatureShortData(info.key, info.guid, info.level, info.ascend, info.rank);
        uiSkillCost.Initialize(creature);
        uiHealthBar.Initialize(creature);
        uiBuffHolder.Initialize(creature);
        Refresh();
        // Paired with the removal in Release. Initializing again without a Release would leave a
        // handler on the former creature.
        creature.SkillSystem.OnSkillUsed += OnSkillUsed;
    }

    /// <summary>
    /// Needs both CreatureShortData and Creature, so it may be called after Initialize and before
    /// Release.
    /// </summary>
    public void Refresh()
    {
        var form = CreatureShortData.TableCreatureEvoData;
        textName.Text = Localize.Get(form.name);
        textLevel.Text = TextFormat.Level(CreatureShortData.Level);
        imagePanel.Sprite = ResourceManager.GetSprite(Table.Rarity.GetData(CreatureShortData.Rarity).iconPanel);
        imageIcon.Sprite = ResourceManager.GetSprite(form.icon);
        imageElement.Sprite = ResourceManager.GetSprite(Creature.Tribe);
    }

    /// <summary>
    /// May be called without a creature. Creature is cleared last, because it is needed to take the
    /// handler off.
    /// </summary>
    public void Release()
    {
        uiBuffHolder.Release();
        uiHealthBar.Release();
        if (Creature != null) Creature.SkillSystem.OnSkillUsed -= OnSkillUsed;
        uiSpawnerEffect.Release();
        Creature = null;
    }

    /// <summary>Casts the active skill if its turn has come. The basic attack needs no hand.</summary>
    public void OnClick()
    {
        // A touch is dropped while the creature is dead or bears a buff of the type State.
        if (Creature == null || Creature.IsDead() || Creature.BuffSystem.HasBuff(BuffType.State)) return;
        var skills = Creature.SkillSystem;
        // The pattern fails on null too, so this ends the touch both when no skill is available
        // and when the one found is the basic attack.
        if (skills.FindAvailable(false) is not { SkillType: not SkillType.BasicAttack } skill) return;
        // A basic attack under way does not block the touch, but an active skill does. With no
        // skill in use the comparison is with null and lets the touch through.
        if (skills.UsingSkill?.SkillType == SkillType.Active || skill.GetFirstAction() is null) return;
        skills.Use(skills.FindFirstActionTarget(skill), skill);
    }

    protected override void EachFrame()
    {
        if (Creature == null) return;
        var isOut = Unit.IsInvalid(Creature);
        if (isOut != isGrey) ShowOut(isOut);
        // Told before the return below, so a creature that is out stops beckoning even if it has
        // the energy.
        animator.Set(ready, !isOut && Creature.SkillSystem.HasEnoughEnergy());
        // From here on the creature's stats are read, which is done for a valid one alone; the
        // cost then keeps its last look.
        if (isOut) return;
        uiHealthBar.Refresh(Creature.healthPoint, Creature.StatSystem.HealthPoint);
        uiSkillCost.UpdateCostAmount();
    }

    void ShowOut(bool isOut)
    {
        isGrey = isOut;
        uiGrayscaleGroup.Grayscale = isOut;
        // Stops the stars with the colour, and starts them again if the creature becomes valid
        // once more.
        foreach (var effect in idleEffects) effect.Enabled = !isOut;
    }

    void OnSkillUsed(Skill skill)
    {
        // The event comes for other skills as well, so without this check they would set off the
        // effect too.
        if (skill.SkillType == SkillType.Active) uiSpawnerEffect.Create(uiSpawnerEffect.Transform);
    }
}
