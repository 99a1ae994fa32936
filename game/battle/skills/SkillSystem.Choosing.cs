// Which skill comes next, and for whom.
public partial class SkillSystem
{
    /// <summary>Grows with each active skill cast: they take turns.</summary>
    int m_ReservedSkillIndex;

    /// <summary>The active skill whose turn it is. While it can't be cast, no other one is.</summary>
    public Skill ReservedActiveSkill => ActiveSkills[m_ReservedSkillIndex % ActiveSkills.Count];

    /// <summary>The skill that can be used now, or null.</summary>
    /// <param name="autoSkill">Asked by the creature itself, not by the player's hand.</param>
    public Skill FindAvailable(bool autoSkill)
    {
        if (TryFindActiveSkill(autoSkill, out var skill)) return skill;
        return BasicAttack?.TargetExists(null, null) == true ? BasicAttack : null;
    }

    public bool TryFindActiveSkill(bool isAutoSkill, out Skill skill)
    {
        skill = null;
        if (ActiveSkills.Count == 0 || Owner.HasStatus(Status.BlockSkill)) return false;
        skill = ReservedActiveSkill;
        return HasEnoughEnergy() && CanUseActive(isAutoSkill) && skill.TargetExists(null, null) && skill.IsCooldownFinished();
    }

    /// <summary>The player's creatures cast by themselves only where the battle plays automatically.</summary>
    public bool CanUseActive(bool autoSkill) =>
        !autoSkill || !Owner.IsLocalPlayer || GameMode.Current is null || GameMode.Current.CastsByItself;

    /// <summary>Whom the creature walks up to for the skill that it can use now.</summary>
    public Creature FindAISearchTarget(bool isAutoSkill)
    {
        if (FindAvailable(isAutoSkill) is not { } skill) return null;
        // Walking up to somebody alive, it would never get to those whom it can bring back.
        var aims = skill.GetFirstAction().ActionTargetSearcher;
        if (aims.TargetData.LiveState == LiveState.Dead) return aims.GetUniqueTarget();
        return skill.Data.aiSearchTarget switch
        {
            AISearchTarget.NearestEnemy => UnitManager.Instance.FindNearestCreature(Owner, float.MaxValue, Owner.Team, static (other, team) => CanBeChased(other) && other.Team != team),
            AISearchTarget.NearestAlly => UnitManager.Instance.FindNearestCreature(Owner, float.MaxValue, Owner.Team, static (other, team) => CanBeChased(other) && other.Team == team),
            _ => throw new NotImplementedException($"{skill.Key} doesn't say in aiSearchTarget whom to look for."),
        };
    }

    /// <summary>A chase after somebody who can't be aimed at would end before it begins.</summary>
    static bool CanBeChased(Creature creature) => creature.IsAlive() && !creature.HasStatus(Status.NonTargetable);

    public Creature FindFirstActionTarget(Skill skill)
    {
        if (skill.GetFirstAction() is not { } action) return null;
        action.ActionTargetSearcher.Search(null, null, null);
        return action.ActionTargetSearcher.GetUniqueTarget();
    }

    /// <summary>How fast the clip of an action plays: attack speed only ever speeds up basic attacks.</summary>
    public static float CalcAnimationTimeScale(Skill skill)
    {
        var speed = skill.Owner.StatSystem.AttackSpeed * 0.01f;
        return skill.SkillType == SkillType.BasicAttack ? Rmath.Max(speed, 1) : 1;
    }
}
