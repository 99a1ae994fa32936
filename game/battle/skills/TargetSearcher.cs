using KOL.Vantor.Table;

/// <summary>Finds whom an action or an effect works on, as a row of the target table says. What it found stays until its next search.</summary>
public partial class TargetSearcher
{
    readonly List<Creature> m_Targets = [];
    readonly List<Vector3> m_TargetPositions = [];

    public Creature Owner { get; private set; }
    public Skill Skill { get; private set; }
    public TableSkillData SkillData { get; private set; }
    /// <summary>Null when the action or effect names no such row: then it never finds anybody.</summary>
    public TableSkillTargetData TargetData { get; private set; }

    public IReadOnlyList<Creature> Targets => m_Targets;
    /// <summary>Places in the stead of creatures.</summary>
    public IReadOnlyList<Vector3> TargetPositions => m_TargetPositions;

    public void Initialize(Skill skill, TableSkillTargetData tableSkillTargetData)
    {
        (Skill, Owner, SkillData) = (skill, skill.Owner, skill.Data);
        TargetData = tableSkillTargetData;
    }

    /// <summary>Each of the three is the only target where the row asks for it, and may be missing.</summary>
    public void Search(Creature aiSearchTarget, Creature effectTarget, Creature actionTarget)
    {
        if (TargetData is null) return;
        Clear();
        var handed = TargetData.PrimaryTargetGroup switch
        {
            PrimaryTargetGroup.AI_TARGET => aiSearchTarget,
            PrimaryTargetGroup.EFFECT_TARGET => effectTarget,
            PrimaryTargetGroup.ACTION_TARGET => actionTarget,
            _ => null,
        };
        if (handed != null)
        {
            m_Targets.Add(handed);
            return;
        }
        Gather();
        if (TargetData.LiveState == LiveState.Dead) m_Targets.RemoveAll(static creature => !creature.IsDead());
        else if (TargetData.LiveState == LiveState.Live) m_Targets.RemoveAll(static creature => creature.IsDead());
        Choose();
    }

    /// <summary>For what throws objects: where the dead count, those count who can be revived.</summary>
    public void SearchActionTargets()
    {
        Clear();
        Gather();
        if ((TargetData.LiveState & LiveState.Dead) != 0) m_Targets.RemoveAll(static creature => creature.HasStatus(Status.BlockRevive));
        else m_Targets.RemoveAll(static creature => creature.IsDead());
        Choose();
    }

    /// <summary>Aims at the place where the spawner is.</summary>
    public void SelectTarget(ISkillSpawnable spawner)
    {
        Clear();
        m_TargetPositions.Add(spawner.Position);
    }

    public bool TargetExists() => m_Targets.Count > 0 || m_TargetPositions.Count > 0;

    public Creature GetUniqueTarget() => m_Targets.Count > 0 ? m_Targets[0] : null;

    public bool IsSelf(Creature creature) => creature == Owner;

    public bool IsTargetable(Creature target) => Unit.IsValid(target) && target.IsTargetable(Owner);

    void Clear()
    {
        m_Targets.Clear();
        m_TargetPositions.Clear();
    }

    // Allies, then enemies, then the owner.
    void Gather()
    {
        var group = TargetData.PrimaryTargetGroup;
        if (group.Has(PrimaryTargetGroup.ALLY))
            foreach (var ally in UnitManager.Instance.UnitsOf(Owner.Team))
                if (!IsSelf(ally) && Filter(ally)) m_Targets.Add(ally);
        if (group.Has(PrimaryTargetGroup.ENEMY))
            foreach (var enemy in UnitManager.Instance.UnitsOf(SideOfEnemies(group)))
                if (!IsSelf(enemy) && IsTargetable(enemy) && Filter(enemy)) m_Targets.Add(enemy);
        if (group.Has(PrimaryTargetGroup.SELF)) m_Targets.Add(Owner);
    }

    /// <summary>Whoever is confused strikes at friends.</summary>
    Team SideOfEnemies(PrimaryTargetGroup group) =>
        group == PrimaryTargetGroup.ENEMY ? TeamSystem.FindTarget(Owner, SkillData.skillType == SkillType.BasicAttack, group) : Owner.Enemy;

    void Choose()
    {
        var most = TargetData.TargetCountType == TargetCountType.COUNT && TargetData.Count >= 1 ? TargetData.Count : int.MaxValue;
        KeepFirst(most);
        if (m_Targets.Count == 0 || SkillData.skillType != SkillType.BasicAttack) return;
        // Provoked by somebody who can't be aimed at, it would walk on the spot.
        if (Unit.IsValid(Owner.ForceTarget) && !Owner.ForceTarget.HasStatus(Status.NonTargetable)) m_Targets[0] = Owner.ForceTarget;
    }
}
