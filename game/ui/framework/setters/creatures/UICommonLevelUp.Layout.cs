public partial class UICommonLevelUp : IWidget
{
    /// <summary>
    /// Refresh spreads its prices over this many elements.
    /// </summary>
    const int MostPrices = 3;

    /// <summary>
    /// The badge sits inside the button, and Refresh switches both by the same condition: the dot
    /// shows while growth is available and the maximum isn't reached.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICommonLevelUp), Place.Center(470, 124))
    {
        this,
        new SceneObject("Prices", Place.TopStrip(36))
        {
            new RowLayout { Align = Align.Center, Spacing = 10 },
            Look.Elements(MostPrices, out uiPrices),
        },
        new SceneObject("Button", Place.Bottom(240, 72))
        {
            new Image { Sprite = Look.Art("ButtonMain") },
            new ButtonGrayscale().As(out button),
            Look.Number(Place.Fill.Inset(18, 4, 18, 11), LocalizeKey.Localize_Common_Growth),
            Look.Badge().As(out goRedDot),
        },
    };
}
