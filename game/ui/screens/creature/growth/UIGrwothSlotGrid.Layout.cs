public partial class UIGrwothSlotGrid : IWidget
{
    /// <summary>
    /// Gives two rows of five. The length of slots follows from it, and so does IsFull.
    /// </summary>
    const int Slots = 10;

    public SceneObject Layout() => new(nameof(UIGrwothSlotGrid), Place.TopStrip(160))
    {
        this,
        new GridLayout { CellSize = new Vector2(64, 68), Spacing = new Vector2(8, 10), Columns = 5, Align = Align.Top },
        Look.Elements(Slots, out slots),
    };
}
