/// <summary>What the whole account has more of.</summary>
public enum GlobalStat
{
    IdleCandyExp = 0,
    IdleEssenceExp = 1,
    IdleGold = 2,
    IdleMaxTime = 3,
    IdleFreeClaimLimit = 4,
    IdlePaidClaimLimit = 5,
    GoldBonus = 6,
    CaptureWater = 7,
    CaptureFire = 8,
    CaptureLeaf = 9,
    CaptureEarth = 10,
    CaptureElectronic = 11,
    CaptureNormal = 12,
    AttackDamageBonus = 13,
    HealthPointBonus = 14,
    IdleCaptureMaxTime = 15,
    EnergyMax = 16,
    /// <summary>
    /// No stat but the count of those above, 17 for 0 to 16; it has to stay last and grow with
    /// them.
    /// </summary>
    Length = 17,
}
