/// <summary>The nine places in which creatures wear stones.</summary>
public static class ArtifactParts
{
    /// <summary>Star, moon and sun; all others are rune stones.</summary>
    public static bool IsCrestStone(this ArtifactPartType part) => (part & ~ArtifactPartType.CrestStone) == 0;
}
