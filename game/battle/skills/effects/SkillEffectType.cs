/// <summary>What a skill effect does to its target.</summary>
public enum SkillEffectType
{
    None = 0,
    Damage = 1,
    Heal = 2,
    Buff = 3,
    Skill = 4,
    Teleport = 5,
    Lifesteal = 6,
    Stat = 7,
    Revive = 8,
    State = 9,
    AddEnergy = 10,
    SubEnergy = 11,
    Kill = 12,
    Status = 13,
    Shield = 14,
    TribePower = 15,
    BuffControl = 16,
    Summon = 17,
    /// <summary>Dashes are skill actions: there is no such effect.</summary>
    Dash = 18,
    Iceshield = 19,
}
