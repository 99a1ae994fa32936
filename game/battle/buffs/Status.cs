/// <summary>What can hold for a creature, or not.</summary>
public enum Status
{
    NotSet = 0,
    KnockBackImmune = 1,
    UnlimitSight = 2,
    ControlImmune = 3,
    Patrolable = 4,
    /// <summary>Its basic attacks aim at its own side.</summary>
    Confusion = 5,
    NonTargetable = 6,
    /// <summary>Hits count, but take no health.</summary>
    DamageInvalidation = 7,
    Taunt = 8,
    Root = 9,
    Silence = 10,
    Blind = 11,
    Stun = 12,
    Shield = 13,
    /// <summary>Keeps at least 1 health.</summary>
    Unkillable = 14,
    Protection = 15,
    Reflect = 16,
    Invisibility = 17,
    /// <summary>Its whole side sees the invisible.</summary>
    InvisibilityDetection = 18,
    Exhaust = 19,
    BlockAttack = 20,
    BlockSkill = 21,
    BlockBuff = 22,
    BlockDebuff = 23,
    BlockDamage = 24,
    BlockShield = 25,
    BlockUnkillable = 26,
    BlockRevive = 27,
    BlockStun = 28,
    AlmightyImmune = 29,
    SpeedImmune = 30,
    /// <summary>Stands for BlockAttack and BlockSkill together.</summary>
    Disarmed = 31,
}
