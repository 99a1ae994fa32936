public partial class UICreatureIndexEvoElement : IWidget
{
    /// <summary>
    /// Side of the square that Refresh fits the figure into; in a cell of 126 this leaves 42 over.
    /// </summary>
    const float FigureSize = 84;

    /// <summary>
    /// The Figure object has a size of 0, so the figure's size comes from FitInto alone.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureIndexEvoElement), Place.Left(126, 126).AboutMiddle)
    {
        this,
        Look.Cell(),
        new ButtonEx { Clicked = OnSelectClick },
        new SceneObject("Chosen", Place.Fill) { new Image { Sprite = Look.Art("CellChosen"), TakesPointer = false } }.ShownBy(out toggleSelect),
        new SceneObject("Figure", Place.Bottom(0, 0).Offset(0, 22)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) },
        Next().As(out goNext),
    };

    static SceneObject Next()
    {
        var arrow = new SceneObject("Next", Place.Right(26, 26).Offset(30, 0).AboutMiddle) { new Image { Sprite = Look.Art("ArrowDown"), Tint = Look.Text, TakesPointer = false } };
        // Turns the downward arrow to the right, towards the next form. Its offset of 30 sets it
        // just outside the cell.
        arrow.Transform.LocalRotation = 90;
        return arrow;
    }
}
