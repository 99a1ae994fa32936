/// <summary>The screens that shortcuts lead to.</summary>
public enum Location
{
    /// <summary>
    /// A location for which no macro class is registered makes Macro.IsPass and Macro.Execute
    /// return false.
    /// </summary>
    None = 0,
    Upgrade = 1,
    CreatureInfo = 2,
    CreatureGrowth = 3,
    Dungeon = 4,
    Gacha = 5,
    GachaAdvanced = 6,
    GachaPremium = 7,
    Shop = 8,
    PackageShop = 9,
    BankShop = 10,
    GemShop = 11,
    Boss = 12,
    HighestStage = 13,
    IdleReward = 14,
}
