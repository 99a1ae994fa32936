/*
 * Sums the table values of its drawn tiers at the artifact's rank, so a higher level counts only
 * through the upgrades it brings.
 */
using Newtonsoft.Json;

/// <summary>Starts with one drawn tier and gains another whenever an upgrade picks it.</summary>
public class ArtifactSubOption : ArtifactOption
{
    [JsonProperty] readonly List<int> m_OptionTier;

    public ArtifactSubOption(string optionKey, int tier) : base(optionKey) => m_OptionTier = [tier];

    /// <summary>
    /// For loading: the list starts empty so that Json.NET fills it with the saved tiers alone.
    /// </summary>
    [JsonConstructor]
    ArtifactSubOption(string optionKey) : base(optionKey) => m_OptionTier = [];

    public IReadOnlyList<int> OptionTier => m_OptionTier;

    /// <summary>
    /// The tier from creation isn't counted: three tiers mean 2 upgrades.
    /// </summary>
    public int UpgradeCount => m_OptionTier.Count - 1;

    public void Upgrade(int tier) => m_OptionTier.Add(tier);

    public override float GetValue(int rank, int level)
    {
        var row = Table.ArtifactSubStat.GetData(rank, OptionKey);
        var value = 0f;
        foreach (var tier in m_OptionTier) value += row.GetValue(tier);
        return value;
    }
}
