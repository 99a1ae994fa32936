/// <summary>One complete set.</summary>
public record struct ArtifactSetInfo
{
    public ArtifactSetType type;
    public List<ArtifactData> artifacts;
}

/// <summary>All complete sets of a wearer together.</summary>
public record struct ArtifactSetEquipInfo
{
    public int completeSetCount;
    public List<ArtifactData> artifacts;
}
