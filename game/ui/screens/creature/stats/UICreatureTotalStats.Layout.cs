using KOL.Vantor.Table;

public partial class UICreatureTotalStats : IWidget
{
    public SceneObject Layout() => new(nameof(UICreatureTotalStats), Place.Center(360, 330))
    {
        this,
        new SceneObject("Stats", Place.Fill) { new ColumnLayout { Spacing = 2 }, Look.Elements(UICreatureStats.m_Types.Length, out elements) },
        Look.QuietButton(Place.Bottom(200, 50), LocalizeKey.Localize_Common_TotalStats, OnClickTotalStatDetails).Named("StatDetails").As(out btnDetails),
    };
}
