/// <summary>Who is on whose side, and at which side a skill aims.</summary>
public static class TeamSystem
{
    public static bool IsEnemy(Creature lhs, Creature rhs) => IsEnemy(lhs.Team, rhs.Team);
    public static bool IsEnemy(Team lhs, Team rhs) => lhs != rhs;
    public static bool IsAlly(Creature lhs, Creature rhs) => lhs.Team == rhs.Team;

    public static Team GetOpponent(Team team) => team switch
    {
        Team.Player1 => Team.Player2,
        Team.Player2 => Team.Player1,
        _ => throw new NotImplementedException($"{team} has no opponent."),
    };

    /// <summary>Whether no bit of the team lies outside the mask.</summary>
    public static bool IsWithin(Team team, Team mask) => (team & ~mask) == 0;

    /// <summary>The teams to aim at. A confused unit takes its own side for the enemy.</summary>
    public static Team FindTarget(Unit unit, bool isConfusable, PrimaryTargetGroup group) => group switch
    {
        PrimaryTargetGroup.SELF or PrimaryTargetGroup.ALLY or PrimaryTargetGroup.SELF | PrimaryTargetGroup.ALLY => unit.Team,
        PrimaryTargetGroup.ENEMY => isConfusable && unit is Creature creature && creature.HasStatus(Status.Confusion) ? unit.Team : GetOpponent(unit.Team),
        PrimaryTargetGroup.ANY => Team.Everything,
        _ => throw new NotImplementedException(group.ToString()),
    };

    /// <summary>Only basic attacks are confusable.</summary>
    public static Team FindTarget(SkillAction skillAction, Creature creature, PrimaryTargetGroup group) =>
        FindTarget(creature, skillAction.Skill.SkillType == SkillType.BasicAttack, group);

    public static bool IsTarget(SkillAction skillAction, Creature self, Creature other) =>
        IsWithin(other.Team, FindTarget(skillAction, self, skillAction.ActionTargetSearcher.TargetData.PrimaryTargetGroup));

    /// <summary>Whether a skill object may affect whom it touches. Groups with allies and enemies accept nobody.</summary>
    public static bool ValidateTarget(Creature source, Creature target, PrimaryTargetGroup group)
    {
        var isAlly = IsAlly(source, target);
        if (isAlly != group.Has(PrimaryTargetGroup.ALLY)) return false;
        if (isAlly && group.Has(PrimaryTargetGroup.ENEMY)) return false;
        return source != target || group.Has(PrimaryTargetGroup.SELF);
    }

    /// <summary>The same for what an action has thrown: that of the confused touches friends.</summary>
    public static bool ValidateTarget(SkillAction skillAction, Creature source, Creature target)
    {
        var group = skillAction.ActionTargetSearcher.TargetData.PrimaryTargetGroup;
        var isTurned = group == PrimaryTargetGroup.ENEMY && FindTarget(skillAction, source, group) == source.Team;
        return isTurned ? IsAlly(source, target) && source != target : ValidateTarget(source, target, group);
    }

    /// <summary>For the bits SELF, ALLY and ENEMY. Called for each creature in each frame, it does without boxes.</summary>
    public static bool Has(this PrimaryTargetGroup group, PrimaryTargetGroup part) => (group & part) == part;
}
