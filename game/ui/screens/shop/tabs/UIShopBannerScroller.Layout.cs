public partial class UIShopBannerScroller : IWidget
{
    public SceneObject Layout()
    {
        // The array must exist before the dots are built, because Dot writes each toggler into its
        // own slot.
        toggleIndicators = new ActiveToggler[Most];
        // Content starts with no width; Arrange sets it from the tabs. Inertia is off, and
        // EachFrame moves the content after a drag.
        return new(nameof(UIShopBannerScroller), Place.Fill)
        {
            this,
            new SceneObject("View", Place.Fill.Inset(0, 0, 0, 20))
            {
                new ScrollView { Horizontal = true, Vertical = false, Inertia = false }.As(out scrollRect),
                new SceneObject("Content", Place.LeftStrip(0)) { Look.Elements(Most, out items) },
            },
            new SceneObject("Dots", Place.Bottom(300, 16)) { new RowLayout { Spacing = 10, Align = Align.Center }, Enumerable.Range(0, Most).Select(Dot) },
        };
    }

    /// <summary>
    /// The faint knob stays visible, and the toggler shows the accent knob over it.
    /// </summary>
    SceneObject Dot(int number) => new("Dot", Place.Left(14, 14))
    {
        new Image { Sprite = Look.Art("Knob"), Tint = Look.Text.WithAlpha(0.3f), TakesPointer = false },
        new SceneObject("On", Place.Fill) { new Image { Sprite = Look.Art("Knob"), Tint = Look.Accent, TakesPointer = false } }.ShownBy(out toggleIndicators[number]),
    };
}
