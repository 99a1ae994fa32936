/// <summary>How a reward behaves when it is opened.</summary>
public enum RewardType
{
    Static = 0,
    ArtifactBox = 1,
    Artifact = 2,
    Group = 3,
}
