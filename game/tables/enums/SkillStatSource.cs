/// <summary>The counter of the caster that multiplies a stat effect.</summary>
public enum SkillStatSource
{
    None = 0,
    KillCount = 1,
    CritDamageGivenCount = 2,
    DamageTakenCount = 3,
    ActiveSkillUsageCount = 4,
}
