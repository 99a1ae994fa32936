public partial class UIGrowthStat : IWidget
{
    /// <summary>
    /// Each array is created and stored in its field before Line fills it, so field and line share
    /// the same two texts.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIGrowthStat), Place.Center(300, 76))
    {
        this,
        new ColumnLayout { Spacing = 8 },
        Line("Img_Icon_Stat_Atk", textAd = new UIText[2]),
        Line("Img_Icon_Stat_Hp", textHp = new UIText[2]),
    };

    /// <summary>
    /// Index 0 is the value before and index 1 the one after, as Show expects.
    /// </summary>
    static SceneObject Line(string icon, UIText[] texts) => new("Line", Place.TopStrip(34))
    {
        Look.Icon(Place.Left(32, 32), icon),
        Look.Number(Place.LeftStrip(100).Offset(40, 0), align: Align.Right).As(out texts[0]),
        Look.Grown(Place.Left(22, 22).Offset(160, 0)),
        Look.Number(Place.LeftStrip(100).Offset(198, 0), align: Align.Left, color: Look.GoodText).As(out texts[1]),
    };
}
