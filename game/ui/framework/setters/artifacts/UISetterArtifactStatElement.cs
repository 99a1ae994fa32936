/// <summary>One option of an artifact with what it gives.</summary>
public partial class UISetterArtifactStatElement : UISetter
{
    public Label textStatName;
    public Label textStatValue;

    public void SetMainOption(ArtifactMainOption mainStat, int rank, int level) => Set(mainStat, "", rank, level);

    /// <summary>Says how often it got better.</summary>
    public void SetSubOption(ArtifactSubOption subStat, int rank, int level) =>
        Set(subStat, subStat.UpgradeCount > 0 ? $" ({subStat.UpgradeCount})" : "", rank, level);

    void Set(ArtifactOption option, string upgrades, int rank, int level)
    {
        var row = option.TableOptionData;
        SetText(textStatName, row.abbreviation + upgrades);
        SetText(textStatValue, StatUtility.Format(option.GetValue(rank, level), row.format, 0));
    }
}
