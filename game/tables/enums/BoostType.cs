/// <summary>What grows faster for a while.</summary>
public enum BoostType
{
    None = 0,
    CreatureXp = 1,
    Gold = 2,
    ItemDrop = 3,
    CaptureRate = 4,
}
