public static partial class Look
{
    /// <summary>Room for the badges of rows, too.</summary>
    static readonly Edges rowEdges = new(2, 10, 10, 10);

    /// <summary>One thing below the other on a sunken ground, to be scrolled when there is more than it has room for.</summary>
    public static SceneObject Scroll(Place place, params IEnumerable<SceneObject> content) => Ground(place, new SceneObject("View", ViewPlace)
    {
        new ScrollView(),
        new SceneObject("Content", Place.TopStrip(0))
        {
            new FitContent(),
            new ColumnLayout { Padding = rowEdges, Spacing = 12 },
            content,
        },
    });

    /// <summary>A list of any length on a sunken ground. Only the rows in view exist; the source takes them with <see cref="TakeRow"/>.</summary>
    /// <remarks>Nothing is asked before <see cref="ListView.Reload"/>.</remarks>
    public static SceneObject List(Place place, IListSource source, float spacing = 10) =>
        Ground(place, new SceneObject("View", ViewPlace) { new ListView { Source = source, Spacing = spacing, Padding = rowEdges } });

    /// <summary>The same for lists with a filter of their own.</summary>
    public static SceneObject List<T>(Place place, UIScrollerBaseView<T> view, float spacing = 10)
    {
        var list = List(place, (IListSource)view, spacing).As(out view.scroller);
        list.Add(view);
        return list;
    }

    /// <summary>A row for a list to fill: its class is all that it needs.</summary>
    public static T TakeRow<T>(this ListView scroller) where T : ListCell, IWidget, new() => scroller.TakeCell(Row<T>());

    /// <summary>The template of a row.</summary>
    public static T Row<T>() where T : ListCell, IWidget, new() => Rows<T>.Template;

    /// <summary>The same for rows that are told something first: <c>Look.Row(() => new UICreatureScrollFrame { Columns = 4 })</c></summary>
    public static T Row<T>(Func<T> make) where T : ListCell, IWidget => new Template(typeof(T).Name, () => make().Layout()).Prototype.Get<T>();

    static Place ViewPlace => Place.Fill.Inset(12, 6, 34, 8);

    static SceneObject Ground(Place place, SceneObject view) => new("List", place)
    {
        Well(),
        view,
        ScrollBar(Place.RightStrip(14).Inset(0, 16, 0, 18).Offset(-14, 0)),
    };

    static class Rows<T> where T : ListCell, IWidget, new()
    {
        public static readonly T Template = Row(() => new T());
    }
}
