public partial class UICreatureStatElement : IWidget
{
    /// <summary>
    /// Only this form sets the three images. After Small they stay null, and Refresh takes a
    /// missing imageThumbnail as the sign to leave out ShowWho.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureStatElement), Place.TopStrip(76))
    {
        this,
        Look.Cell(),
        new SceneObject("Who", Place.Left(62, 62).Offset(12, 2))
        {
            new Image { NeedsSprite = true, TakesPointer = false }.As(out imageThumbPanel),
            Look.Icon(Place.Fill.Inset(5, 5, 5, 8)).As(out imageThumbnail),
            Look.Icon(Place.TopLeft(26, 26).Offset(-7, 6)).As(out imageElement),
        },
        new SceneObject("Bars", Place.Fill.Inset(86, 22, 18, 24)) { new RowLayout { Spacing = 10, Widths = Sizing.Fill, Heights = Sizing.Fill }, Bars() },
    };

    /// <summary>Below each other, without a face.</summary>
    public SceneObject Small(Place place) => new(nameof(UICreatureStatElement), place) { this, new ColumnLayout { Spacing = 1, Heights = Sizing.Fill }, Bars() };

    /// <summary>
    /// Makes new bars and stores them in the fields Refresh writes to, so an element should be
    /// built by either Layout or Small, not both.
    /// </summary>
    SceneObject[] Bars() =>
    [
        Bar("Img_Icon_Stat_Atk", Look.Bad, damage = new UIProgress()),
        Bar("Img_Icon_Stat_Def", Look.Calm, damaged = new UIProgress()),
        Bar("Img_Icon_Stat_Hp", Look.Good, heal = new UIProgress()),
    ];

    /// <summary>
    /// The gauge's parts are found by their names, Fill and Outlined. It starts empty and stays so
    /// while there are no game stats.
    /// </summary>
    static SceneObject Bar(string icon, Color color, UIProgress bar) => new("Bar", Place.Fill)
    {
        bar,
        Look.Gauge(Place.Fill.Inset(14, 1, 0, 1), color, part: 0).As("Fill", out bar.imageFill).As("Outlined", out bar.textMinMax),
        Look.Icon(Place.Left(26, 26), icon),
    };
}
