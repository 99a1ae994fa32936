public partial class UIArtifactInfo : IWidget
{
    /// <summary>
    /// Without the limit on lines, the texts would grow along with a larger picture.
    /// </summary>
    const float StoneScale = 0.64f, HighestLine = 36;

    /// <summary>
    /// 108 × 0.64 + 6 = 75.12, before Larger is applied.
    /// </summary>
    public const float Height = UIArtifactElement.Height * StoneScale + 6;

    /// <summary>How much larger the picture is than in a list of details.</summary>
    public float Larger = 1;

    /// <summary>
    /// 104 × 0.64 = 66.56 at the usual size, so the texts begin at 78.56.
    /// </summary>
    float StoneWidth => UIArtifactElement.Width * StoneScale * Larger;
    float FullHeight => Height * Larger;
    float TextsFrom => StoneWidth + 12;
    /// <summary>
    /// A third of the height, about 25, at the usual size. With Larger at 2 a third would be about
    /// 50, and the limit of 36 holds.
    /// </summary>
    float LineHeight => MathF.Min(FullHeight / 3, HighestLine);

    /// <summary>
    /// Larger has to be set before this runs, as the sizes are worked out here once. The three
    /// lines are centred beside the picture: with Larger at 2 they take 108 of 150.24 and begin
    /// 21.12 below the top; at 1 they fill the height.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIArtifactInfo), Place.TopStrip(FullHeight))
    {
        this,
        // Only looked at: a touch would choose it.
        new SceneObject("Picture", Place.Left(StoneWidth, FullHeight).AboutMiddle) { new CanvasGroup { TakesInput = false }, UIArtifactElement.Scaled(Place.Fill, StoneScale * Larger, MathF.Min(1, StoneScale * Larger), out uiArtifactElement) },
        new SceneObject("Texts", Place.Fill.Inset(TextsFrom, (FullHeight - LineHeight * 3) / 2, 0, 0))
        {
            Look.Number(Line(0), align: Align.Left).As(out textPartsName),
            Look.Outlined(Line(1), align: Align.Left, size: 20).As(out textRarity),
            Look.Icon(Place.TopLeft(25, LineHeight).Offset(0, -2 * LineHeight)).As(out imagePartsIcon),
            Look.Caption(Line(2).Inset(30, 0, 0, 0), align: Align.Left).As(out textParts),
        },
    };

    /// <summary>
    /// Counted from 0 at the top; each line lies one line height further down.
    /// </summary>
    Place Line(int number) => Place.TopStrip(LineHeight).Offset(0, -number * LineHeight);
}
