/// <summary>What cancels a running skill.</summary>
[Flags]
public enum SkillCancelTiming
{
    None = 0,
    /// <summary>Somebody takes control of the caster.</summary>
    CC = 2,
    CasterDead = 4,
    TargetDisappeared = 8,
}
