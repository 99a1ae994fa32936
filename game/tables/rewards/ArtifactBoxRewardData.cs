/// <summary>Holds an artifact that is made when the box is opened.</summary>
public class ArtifactBoxRewardData(string key, int amount) : RewardData(key, amount)
{
    /// <summary>
    /// Null until UnpackInternal or Holding sets it; until then name and icon come from the item's
    /// row.
    /// </summary>
    ArtifactData m_ArtifactData;

    public override ArtifactData GetArtifact() => m_ArtifactData;

    /// <summary>
    /// Call it through Unpack, whose IsUnpacked check keeps a second call from replacing the
    /// artifact.
    /// </summary>
    public override void UnpackInternal() => m_ArtifactData = Logic.Artifact.CreateArtifact(TypeKey);

    public override string GetName() => m_ArtifactData?.TableArtifactCategoryData.title ?? base.GetName();

    public override string GetIconName() => m_ArtifactData?.IconName ?? base.GetIconName();

    /// <summary>
    /// The copy shares the artifact object. Holding comes first because AsOpenAs returns a plain
    /// RewardData.
    /// </summary>
    public override RewardData Clone() => new ArtifactBoxRewardData(Key, Amount).Holding(m_ArtifactData).AsOpenAs(this);

    internal ArtifactBoxRewardData Holding(ArtifactData artifact)
    {
        m_ArtifactData = artifact;
        return this;
    }
}
