public partial class UIFieldNotices : IWidget
{
    /// <summary>
    /// The last two go into fields because Initialize and Release pass their calls on to them; the
    /// first two need no such call from here.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIFieldNotices), Place.Fill)
    {
        this,
        Look.Element<UIDirectionIndicator>(Place.Fill.Inset(324, 96, 256, 170), out _),
        Look.Element<UIWildCreatureAlert>(Place.TopLeft(290, 76).Offset(16, -296), out _),
        Look.Element(Place.TopLeft(84, 270).Offset(16, -386), out uiCreatureEncounter),
        Look.Element(Place.BottomRight(250, 96).Offset(-150, 150), out uiCaptureAlert),
    };
}
