/// <summary>How far a run of upgrades goes: one level, or up to a certain one.</summary>
public enum ArtifactUpgradeType
{
    Level1 = 1,
    Level4 = 4,
    Level8 = 8,
    Level12 = 12,
    Level16 = 16,
}
