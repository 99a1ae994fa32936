public partial class DoubleSlider : IWidget
{
    /// <summary>
    /// Fills imageBack and imageFront, which every change of the bar uses, so it has to run first.
    /// </summary>
    public SceneObject Layout() => new("Slider", Place.Fill.Inset(4))
    {
        this,
        new SceneObject("Back", Place.Fill) { Filled().As(out imageBack) },
        new SceneObject("Front", Place.Fill) { Filled().As(out imageFront) },
    };

    /// <summary>
    /// Both images share this art; only SetColor tells them apart.
    /// </summary>
    static Image Filled() => new() { Sprite = Look.Art("GaugeFill"), Fill = ImageFill.FromLeft, TakesPointer = false };
}
