/// <summary>What a skill level improves.</summary>
public enum SkillGrowthType
{
    None = 0,
    Damage = 1,
    Heal = 2,
    BuffDuration = 3,
    EffectProb = 4,
    Iceshield = 5,
}
