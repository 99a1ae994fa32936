/// <summary>One extra of a stone and how often it got better.</summary>
public class UIArtifactSubStat : Component, IWidget
{
    public UIText textStatName;
    public UIText textStatValue;

    /// <summary>
    /// Rank and level come from the caller, so the value shown belongs to those two and isn't
    /// refreshed when the stone changes.
    /// </summary>
    public void OnRefresh(ArtifactSubOption subStat, int rank, int level)
    {
        var row = subStat.TableOptionData;
        // An extra that got better twice reads like "ATK (2)"; with a count of 0 the brackets are
        // left out.
        textStatName.text = row.abbreviation + (subStat.UpgradeCount > 0 ? $" ({subStat.UpgradeCount})" : "");
        textStatValue.text = StatUtility.Format(subStat.GetValue(rank, level), row.format, 0);
    }

    public SceneObject Layout() => new(nameof(UIArtifactSubStat), Place.Fill)
    {
        this,
        Look.Caption(Place.Fill, align: Align.Left).As(out textStatName),
        Look.Caption(Place.Fill, align: Align.Right, color: Look.Text).As(out textStatValue),
    };
}
