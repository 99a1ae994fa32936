public partial class MultiHealthBar : IWidget
{
    /// <summary>
    /// Creates the slider that Reset and ShowLayer use, so it has to run before Initialize. "Next"
    /// shows the colour of the layer below.
    /// </summary>
    public SceneObject Layout() => new(nameof(MultiHealthBar), Place.Center(500, 44))
    {
        this,
        new Image { Sprite = Look.Art("Gauge"), TakesPointer = false },
        new SceneObject("Next", Place.Fill.Inset(4)) { new Image { Sprite = Look.Art("GaugeFill"), TakesPointer = false }.As(out backgroundLayer) },
        (healthBar = new DoubleSlider()).Layout(),
    };
}
