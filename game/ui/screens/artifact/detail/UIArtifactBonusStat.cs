/// <summary>A place for an extra that a stone may still get.</summary>
public class UIArtifactBonusStat : Component, IWidget
{
    public ActiveToggler activeToggler;
    public UIArtifactSubStat subStat;

    /// <param name="subOption">Null for none.</param>
    public void OnRefresh(ArtifactSubOption subOption, int rank, int level)
    {
        activeToggler.SetToggle(subOption is not null);
        if (subOption is not null) subStat.OnRefresh(subOption, rank, level);
    }

    public SceneObject Layout() => new(nameof(UIArtifactBonusStat), Place.TopStrip(34))
    {
        this,
        Look.Well(),
        Look.Element(Place.Fill.Inset(12, 2, 12, 4), out subStat).ShownBy(out activeToggler),
    };
}
