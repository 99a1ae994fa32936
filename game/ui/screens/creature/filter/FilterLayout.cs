/// <summary>How the groups of a filter look: a title that folds them, how much is chosen, and the choices in a grid.</summary>
static class FilterLayout
{
    /// <summary>
    /// Cell sizes for Grid: Words for choices that carry text, Signs for ranks and effects, which
    /// are drawn with small pictures.
    /// </summary>
    public static readonly Vector2 Words = new(144, 46), Signs = new(62, 62);

    /// <summary>
    /// Wires the group while it builds the objects, so the order counts: the first arrow creates
    /// group.toggler, which the second arrow and the grids then use. While the toggler is on, the
    /// grids are hidden and the unturned arrow shows; while it is off, the grids and the turned
    /// arrow show.
    /// </summary>
    public static SceneObject Group(UIFilterBaseGroup group, string title, params IEnumerable<SceneObject> grids) => new(title, Place.TopStrip(0))
    {
        group,
        new FitContent { Width = false },
        new ColumnLayout { Spacing = 8 },
        new SceneObject("Title", Place.TopStrip(40))
        {
            new Image { Tint = Color.Clear },
            new ButtonEx { isAnimation = false, Clicked = group.OnBtnFold },
            Look.Number(Place.Fill.Inset(8, 0, 90, 0), title, Align.Left),
            new SceneObject("Count", Place.Right(36, 34).Offset(-46, 0))
            {
                new Image { Sprite = Look.Art("Badge"), TakesPointer = false },
                Look.Number(Place.Fill.Inset(4, 0, 4, 3), color: Color.White).As(out group.textFilterCount),
            }.As(out group.objFilterCount),
            Arrow().ShownBy(out group.toggler),
            Arrow(180).HiddenBy(group.toggler),
        },
        grids.Select(grid => grid.HiddenBy(group.toggler)),
    };

    /// <summary>
    /// The strip has no height of its own; FitContent leaves the width alone and lets the rows of
    /// cells set the height.
    /// </summary>
    public static SceneObject Grid(Vector2 cell, IEnumerable<SceneObject> choices) => new("Choices", Place.TopStrip(0))
    {
        new FitContent { Width = false },
        new GridLayout { CellSize = cell, Spacing = new Vector2(8, 8) },
        choices,
    };

    /// <summary>A choice, marked while it is on.</summary>
    public static SceneObject Choice<T>(UIFilterToggler<T> toggler, string message, params IEnumerable<SceneObject> content)
    {
        // A toggler does not know which kind of choice it stands for, so its message is set here,
        // before any press; OnBtn sends it together with param.
        toggler.EventName = message;
        return new SceneObject("Choice", Place.TopLeft(0, 0).AboutMiddle)
        {
            toggler,
            Look.Cell(),
            new ButtonEx { Clicked = toggler.OnBtn },
            new SceneObject("Chosen", Place.Fill) { new Image { Sprite = Look.Art("CellChosen"), TakesPointer = false } }.ShownBy(out toggler.activeToggler),
            content,
        };
    }

    public static SceneObject Text(string key) => Look.Number(Place.Fill.Inset(8, 2, 8, 5), key);

    /// <summary>What is open points down.</summary>
    static SceneObject Arrow(float rotation = 0)
    {
        // Both arrows of a title stand in the same place and differ only in rotation.
        var arrow = new SceneObject("Arrow", Place.Right(28, 28).Offset(-10, 0).AboutMiddle) { new Image { Sprite = Look.Art("ArrowDown"), Tint = Look.Text, TakesPointer = false } };
        arrow.Transform.LocalRotation = rotation;
        return arrow;
    }
}
