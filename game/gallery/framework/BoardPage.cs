namespace Gallery;

/// <summary>Panels full of widgets that are shown without their screens.</summary>
public abstract class BoardPage : GalleryPage
{
    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var board = new SceneObject("Board", Place.Fill);
        GameParts.Prepare(stage, canvas, board);
        foreach (var panel in Panels()) board.Add(panel);
    }

    /// <summary>Taken when the game's data are there.</summary>
    protected abstract IEnumerable<SceneObject> Panels();

    /// <summary>One thing below the other.</summary>
    /// <param name="x">Of its middle.</param>
    protected static SceneObject Panel(float x, float width, IEnumerable<SceneObject> content) => new("Panel", Place.Center(width, 590).Offset(x, -36))
    {
        Look.Panel(),
        new ColumnLayout { Padding = new Edges(26, 28, 26, 24), Spacing = 14 },
        content,
    };

    protected static SceneObject Row(float height, params IEnumerable<SceneObject> content) => new("Row", Place.TopStrip(height)) { new RowLayout { Spacing = 12, Align = Align.Left }, content };

    protected static SceneObject Shown<T>(float width, float height, out T widget) where T : Component, IWidget, new() => Look.Element(Place.Left(width, height), out widget);
}
