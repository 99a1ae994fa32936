public partial class UIStatElement : IWidget
{
    /// <summary>
    /// The transparent image gives the button a surface to press across the whole line.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIStatElement), Place.TopStrip(32))
    {
        this,
        new Image { Tint = Color.Clear },
        new ButtonEx { isAnimation = false, Clicked = OnClick },
        Look.Element(Place.Fill, out statSetter),
    };
}
