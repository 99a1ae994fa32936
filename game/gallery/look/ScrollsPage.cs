/*
 * Shows two scroll views of twenty numbered cards, a column and a horizontal shelf, with a row of
 * jump buttons under both. Column and Shelf store their view in a field while they build, and the
 * button callbacks read that field at the press. Card and Buttons serve both sides; the way of
 * scrolling is passed in as a delegate.
 */
namespace Gallery;

public class ScrollsPage : BoardPage
{
    ScrollView list, shelf;

    public override string Hint => "The buttons bring an element into view: smoothly in the column, at once on the shelf.";

    protected override IEnumerable<SceneObject> Panels() => [Panel(-310, 560, Column()), Panel(310, 560, Shelf())];

    IEnumerable<SceneObject> Column()
    {
        // Heights cycle through 50, 74 and 98, so the position of a card cannot be had by
        // multiplying its index by one fixed height.
        yield return Look.Scroll(Place.TopStrip(410), Enumerable.Range(0, 20).Select(static i => Card(i, Place.TopStrip(50 + i % 3 * 24)))).As("View", out list);
        yield return Buttons(i => list.ScrollToIndex(i, 0.6f));
    }

    IEnumerable<SceneObject> Shelf()
    {
        yield return new SceneObject("Shelf", Place.TopStrip(410))
        {
            new ScrollView { Horizontal = true, Vertical = false }.As(out shelf),
            new SceneObject("Content", Place.LeftStrip(0))
            {
                new FitContent(),
                new RowLayout { Spacing = 12 },
                Enumerable.Range(0, 20).Select(static i => Card(i, Place.Left(120, 380))),
            },
        };
        // Unlike the column's ScrollToIndex, this call gets no duration, and it is confined to the
        // horizontal axis.
        yield return Buttons(i => shelf.MoveTo(i, scrollHorizontally: true, scrollVertically: false));
    }

    static SceneObject Card(int number, Place place) => new("Card", place)
    {
        new Image { Sprite = Plain.Art("Button"), Tint = number % 2 == 0 ? Plain.Green : Plain.Blue, TakesPointer = false },
        Plain.Text($"{number}", Place.Fill, bold: true),
    };

    /// <summary>
    /// Cards run from 0 to 19, so -1 and 20 lie just outside at either end; they reach the scroll
    /// call unclamped and are labelled Start and End.
    /// </summary>
    static SceneObject Buttons(Action<int> show) => Row(64, new[] { -1, 4, 11, 20 }.Select(index =>
    {
        var button = Plain.Button(index < 0 ? "Start" : index == 20 ? "End" : $"{index}", Place.Left(110, 60), Plain.Orange, () => show(index));
        button.Name = "Show " + index;
        return button;
    }));
}
