/// <summary>The boss: health, energy, ice, buffs, and what it does next.</summary>
public partial class UIBattleBossStatus : UIBattleEntityStatus
{
    public UIHealthBar uiHealthBar;
    public UIActorHudCost uiBossEnergy;
    public UIIceshieldCount uiIceshieldCount;
    public UIBossSkillElement[] uiBossSkillElements;
    public UIAppliedBuffCell[] uiBuffCellElements;

    static readonly Action<int, UIBossSkillElement, Skill> showSkill = static (_, element, skill) => element.Initialize(skill);
    static readonly Action<int, UIAppliedBuffCell, Buff> showBuff = static (_, cell, buff) => cell.Initialize(buff);

    /// <summary>Null until it comes.</summary>
    public Creature Boss { get; private set; }

    /// <summary>
    /// The boss arrives through this event. Until then Boss is null, and the calls of each frame
    /// must bear that.
    /// </summary>
    public override void OnInitialize() => UnitManager.Instance.OnCreatureAdded += OnCreatureCountChanged;

    public override void OnRelease()
    {
        // The manager outlives this call, so a handler left on it would go on calling a status
        // that has been released.
        UnitManager.Instance.OnCreatureAdded -= OnCreatureCountChanged;
        Forget();
    }

    public override void OnEnter() => UpdateBuffs();

    /// <summary>
    /// Harmless before a boss is there: UpdateCost returns while it has no creature.
    /// </summary>
    public override void OnUpdate() => uiBossEnergy.UpdateCost();

    public void Refresh() => UpdateBuffs();

    public void SetBoss(Creature boss)
    {
        // Must come first, while Boss is still the former one, or its handler could not be taken
        // off. It also means that setting the same boss twice leaves a single handler.
        Forget();
        uiHealthBar.Initialize(boss);
        uiBossEnergy.Initialize(boss);
        uiIceshieldCount.Initialize(boss);
        Boss = boss;
        boss.OnBuffsChanged += OnBuffChanged;
        // Skills are kept in groups, and the row wants one list: a group of two and a group of one
        // give three skills to show.
        UIUtility.ActivateElements(uiBossSkillElements, boss.SkillSystem.Skills.Values.SelectMany(static skills => skills).ToList(), showSkill);
        UpdateBuffs();
    }

    /// <summary>A later one takes the place of the first.</summary>
    void OnCreatureCountChanged(Creature creature)
    {
        if (creature.TableCreatureData.boss) SetBoss(creature);
    }

    void OnBuffChanged(Buff buff) => UpdateBuffs();

    void UpdateBuffs()
    {
        // OnEnter and Refresh may come before any boss, and then the cells stay as they are.
        if (Boss != null) UIUtility.ActivateElements(uiBuffCellElements, Boss.BuffSystem.Buffs, showBuff);
    }

    /// <summary>
    /// The health bar is released even without a boss, so this also runs on the first SetBoss and
    /// on a release where none ever came. Clearing Boss makes a second call skip the unsubscribing.
    /// </summary>
    void Forget()
    {
        uiHealthBar.Release();
        if (Boss == null) return;
        Boss.OnBuffsChanged -= OnBuffChanged;
        Boss = null;
    }
}
