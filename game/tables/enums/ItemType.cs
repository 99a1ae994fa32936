/// <summary>What an item is, and with it the table that its typeKey names a row of.</summary>
public enum ItemType
{
    Exp = 0,
    Currency = 1,
    Gacha = 2,
    TamerSkin = 3,
    Creature = 4,
    ItemGroup = 5,
    ArtifactBox = 6,
    Artifact = 7,
    /// <summary>Only shown, never granted.</summary>
    AbstractReward = 8,
    Boost = 9,
}
