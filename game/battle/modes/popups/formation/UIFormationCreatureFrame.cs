/*
 * Holds one row of the creature list and fills it from the part of the whole list that belongs to
 * its row number. Layout makes the elements once, and Initialize gives them new data whenever the
 * row is used for another index. Refreshing and releasing are passed on to each element.
 */
namespace UI;

/// <summary>A row of creatures that can go into a team.</summary>
public class UIFormationCreatureFrame : ListCell, IWidget
{
    /// <summary>
    /// Read by Layout for the size of the array, so it has to be set before that; a later change
    /// has no effect on the elements already made.
    /// </summary>
    public int Columns = 6;

    /// <summary>Makes one element.</summary>
    public Func<UIFormationCreatureElement> Element = static () => new UIFormationCreatureElement();

    public UIFormationCreatureElement[] elements;

    public SceneObject Layout()
    {
        elements = new UIFormationCreatureElement[Columns];
        for (var i = 0; i < Columns; i++) elements[i] = Element();
        return new(nameof(UIFormationCreatureFrame), Place.TopStrip(0))
        {
            this,
            new RowLayout { Align = Align.Center, Widths = Sizing.Spread },
            elements.Select(static element => Seat(element.Layout())),
        };
    }

    /// <summary>Stays where it is when nobody sits there: the last row is seldom full.</summary>
    static SceneObject Seat(SceneObject creature)
    {
        // The seat takes over the creature's place before that is overwritten with Fill; the other
        // way round the seat would lose its size.
        var seat = new SceneObject("Seat", creature.RectTransform.Place) { creature };
        creature.RectTransform.Place = Place.Fill;
        return seat;
    }

    /// <param name="index">The number of the row.</param>
    public void Initialize(int index, IReadOnlyList<CreatureData> datas, Action<CreatureData> onClick, FormationData formation)
    {
        for (var i = 0; i < elements.Length; i++)
        {
            // With 7 elements, row 1 begins at number 7. Of 10 creatures it shows 7, 8 and 9, and
            // its last four elements are switched off and keep their old data.
            var number = index * elements.Length + i;
            elements[i].SceneObject.Active = number < datas.Count;
            if (number < datas.Count) elements[i].Initialize(new UIFormationCreatureElement.UIData { CreatureData = datas[number], onClick = onClick, formation = formation });
        }
    }

    public override void RefreshCellView()
    {
        foreach (var element in elements) element.Refresh();
    }

    public override void Release()
    {
        foreach (var element in elements) element.Release();
    }
}
