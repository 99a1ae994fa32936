/// <summary>An artifact that is known already.</summary>
public class ArtifactRewardData(string key, int amount) : RewardData(key, amount)
{
    ArtifactData m_ArtifactData;

    public override ArtifactData GetArtifact() => m_ArtifactData;

    public void SetArtifact(ArtifactData data) => m_ArtifactData = data;

    /// <summary>
    /// Needs an artifact: unlike a box, this has no fallback to the item's row, so SetArtifact
    /// comes before name or icon is read.
    /// </summary>
    public override string GetName() => Localize.Get(m_ArtifactData.TableArtifactPartData.name);

    public override string GetIconName() => m_ArtifactData.IconName;

    /// <summary>
    /// Both rewards then refer to the same artifact object.
    /// </summary>
    public override RewardData Clone() => new ArtifactRewardData(Key, Amount) { m_ArtifactData = m_ArtifactData };
}
