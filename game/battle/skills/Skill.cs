using KOL.Vantor.Table;
using Vantor;

/// <summary>One skill of a creature: its row at a level, and the actions that it runs one after the other.</summary>
public partial class Skill
{
    int m_Level;
    readonly List<SkillAction> m_SkillActions = [];

    public SkillSystem System { get; private set; }
    public Creature Owner { get; private set; }
    /// <summary>Where its objects start when they start from "Self".</summary>
    public ISkillSpawnable Spawner { get; private set; }
    public string Key { get; private set; }
    public TableSkillData Data { get; private set; }
    public SkillType SkillType => Data.skillType;

    /// <summary>No higher than the table's levels reach.</summary>
    public int Level
    {
        get => m_Level;
        set => m_Level = Math.Min(value, Table.SkillLevel.GetMaxLevel(Key));
    }

    public IReadOnlyList<SkillAction> SkillActions => m_SkillActions;

    /// <summary>Seconds that are left.</summary>
    public float Cooldown { get; internal set; }
    /// <summary>How long the latest clip of an action plays, and how long the creature rests after it.</summary>
    public float AnimationDuration { get; set; }
    public float SkillActionDuration { get; set; }

    // Whom it was given when it was last used; either may be missing.
    public Creature SearchTarget { get; private set; }
    public Creature EffectTarget { get; private set; }

    public void Initialize(SkillSystem system, ISkillSpawnable spawner, string key, int level)
    {
        System = system;
        Spawner = spawner;
        Owner = system.Owner;
        Key = key;
        Data = Table.Skill.GetData(key);
        Level = level;
        Cooldown = 0;
        CreateSkillActions();
    }

    public void CreateSkillActions()
    {
        m_SkillActions.Clear();
        if (string.IsNullOrEmpty(Data.actions.GetFirst())) return;
        foreach (var action in Data.actions) m_SkillActions.Add(TableClient.Client(Table.SkillAction.GetData(action)).Create(this));
    }

    public void Update(float deltaTime)
    {
        if (Cooldown > 0) Cooldown -= deltaTime;
    }

    public bool IsCooldownFinished() => Cooldown <= 0;

    public bool IsPassiveFloatingTextDisplayable() => SkillType == SkillType.Passive && Data.showPassiveText;

    public SkillAction GetFirstAction() => m_SkillActions.Count > 0 ? m_SkillActions[0] : null;

    /// <summary>The targets found stay in the first action's searcher.</summary>
    public bool TargetExists(Creature aiSearchTarget, Creature effectTarget)
    {
        if (GetFirstAction() is not { } action) return false;
        action.ActionTargetSearcher.Search(aiSearchTarget, effectTarget, null);
        return action.ActionTargetSearcher.TargetExists();
    }
}
