public partial class UICaptureRate : IWidget
{
    /// <summary>
    /// Refresh fits each newly loaded skeleton into this box, so that large and small creatures
    /// keep to the same room above the gauge.
    /// </summary>
    const float FigureHeight = 310, FigureWidth = 370;

    /// <summary>It stands on the lower edge, with the gauge below.</summary>
    public SceneObject Layout() => new(nameof(UICaptureRate), Place.Center(360, 320))
    {
        this,
        new SceneObject("Ground", Place.Bottom(260, 54).Offset(0, -22)) { new ShapeRenderer { Fill = Look.Ink.WithAlpha(0.3f) } },
        new SceneObject("Stand", Place.Bottom(0, 0))
        {
            new SceneObject("Figure", Place.Center(0, 0)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) },
        },
        new SceneObject("Gauge", Place.Bottom(340, 40).Offset(0, -84))
        {
            new Image { Sprite = Look.Art("Gauge"), TakesPointer = false },
            Bar("Bonus", Look.LightText.WithAlpha(0.75f)).As(out silderCaptureBonusRate).As(out imageCaptureBonusRate),
            Bar("Rate", Look.Bad).As(out sliderCaptureRate).As(out imageCaptureRate),
            Look.Outlined(Place.Fill.Inset(12, 0, 12, 2), size: 22).As(out textCaptureRate),
        },
    };

    /// <summary>
    /// The slider sits on the bar itself and the tinted image on its child, and Layout takes both
    /// from the one object returned here. The player can't drag it; only code sets its value. Both
    /// bars use the same inset, so equal values end at the same point and the two can be compared.
    /// </summary>
    static SceneObject Bar(string name, Color color) => new(name, Place.Fill.Inset(5))
    {
        new Slider { Interactable = false, Transition = Transition.None },
        new SceneObject("Fill", Place.Fill) { new Image { Sprite = Look.Art("GaugeFill"), Tint = color, TakesPointer = false } },
    };
}
