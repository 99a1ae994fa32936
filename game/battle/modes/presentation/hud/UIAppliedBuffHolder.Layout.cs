public partial class UIAppliedBuffHolder
{
    /// <summary>A row with room for so many.</summary>
    public SceneObject Layout(Place place, int cells, float size)
    {
        // The length is fixed here, and each cell starts switched off, so the row looks empty
        // until the holder's first OnBuffChanged.
        uiElements = new UIAppliedBuffCell[cells];
        var row = new SceneObject("Buffs", place) { this, new RowLayout { Align = Align.Center, Spacing = 1 } };
        for (var i = 0; i < cells; i++) row.Add((uiElements[i] = new UIAppliedBuffCell()).Layout(size));
        return row;
    }
}
