public partial class UIArtifactElement : IWidget
{
    /// <summary>
    /// The size before scaling. Other layouts derive theirs from it, so a change here reaches
    /// further than this element.
    /// </summary>
    public const float Width = 104, Height = 108;

    /// <summary>
    /// The frame of the chosen stone reaches 8 beyond each side, so it takes no pointer: it would
    /// otherwise catch touches around and above the button.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIArtifactElement), Place.TopLeft(Width, Height).AboutMiddle)
    {
        this,
        Look.Well(),
        new ButtonEx { Clicked = OnClickItem },
        new SceneObject("Select", Place.Fill.Inset(-8)) { new Image { Sprite = Look.Art("Strip"), TakesPointer = false }.As(out imageSelect) }.SwitchedOff(),
        Look.Element(Place.Fill, out setter).ShownBy(out toggler),
        new SceneObject("Sell", Place.Fill)
        {
            Look.SoldOut(Place.Fill),
            Look.Outlined(Place.BottomStrip(30), size: 20).As(out textPrice),
        }.ShownBy(out togglerSell),
        Look.Badge().As(out objRedDot),
    };

    /// <summary>In another size.</summary>
    /// <param name="seen">The scale of all together, what lies around it included: texts stay readable.</param>
    public static SceneObject Scaled(Place place, float scale, float seen, out UIArtifactElement element)
    {
        // The element must be built first, as the loop changes texts inside it.
        var cell = Look.Element(Place.Center(Width, Height), out element);
        foreach (var text in new[] { element.setter.textLv, element.textPrice })
        {
            // Dividing by the scale cancels it. Seen at 0.672, a text gets about 1.49 times the
            // smallest size and appears at just that size.
            text.Size = Look.SmallestText / seen;
            // The box grows with the text, which would no longer fit into the old one.
            text.SceneObject.RectTransform.Height = text.Size * 1.4f;
        }
        // Its button scales the cell itself.
        return new("Stone", place) { new SceneObject("Size", Place.Center(Width, Height)) { cell }.Scaled(scale) };
    }
}
