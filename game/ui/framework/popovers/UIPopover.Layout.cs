public partial class UIPopover : IWidget
{
    /// <summary>
    /// Negative insets let the panel reach beyond the text: 18 at the sides, 14 above and 16 below.
    /// </summary>
    const float Margin = 18;

    /// <summary>Its own rectangle is that of the text.</summary>
    public SceneObject Layout() => new(nameof(UIPopover), Place.Center(200, 40))
    {
        this,
        new SceneObject("Panel", Place.Fill.Inset(-Margin, -Margin + 4, -Margin, -Margin + 2)) { new Image { Sprite = Look.Art("Toast") }.As(out imagePanel) },
        Look.Body(Place.Fill, align: Align.Left, color: Look.LightText).As(out textContent),
    };
}
