/// <summary>A row of the book.</summary>
public class UICreatureIndexFrame : ListCell, IWidget
{
    public const int Columns = 7;

    public UICreatureIndexElement[] elements;

    public SceneObject Layout() => new(nameof(UICreatureIndexFrame), Place.TopStrip(0))
    {
        this,
        new RowLayout { Spacing = 14, Align = Align.Left },
        Look.Elements(Columns, out elements),
    };

    public void Initialize(int index, IReadOnlyList<CreatureIndexData> creatureIndexData)
    {
        for (var i = 0; i < elements.Length; i++)
        {
            var number = index * elements.Length + i;
            elements[i].SceneObject.Active = number < creatureIndexData.Count;
            if (number < creatureIndexData.Count) elements[i].Initialize(creatureIndexData[number]);
        }
    }

    public override void RefreshCellView()
    {
        base.RefreshCellView();
        foreach (var element in elements)
            if (element.SceneObject.Active) element.Refresh();
    }

    public override void Release()
    {
        foreach (var element in elements) element.Release();
    }
}
