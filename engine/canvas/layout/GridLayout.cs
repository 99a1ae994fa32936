/*
 * Lays out the counted children in equal cells, filling each row from the left before starting the
 * next one below. The measuring members and Arrange share ColumnsIn and RowsOf, so the height
 * asked for matches the rows that are placed.
 */
namespace Engine;

/// <summary>Cells of one size, row by row.</summary>
public sealed class GridLayout : LayoutGroup
{
    Vector2 cellSize = new(100, 100), spacing;
    int columns;

    public Vector2 CellSize { get => cellSize; set => Set(ref cellSize, value); }
    public Vector2 Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>In a row; 0 is as many as fit.</summary>
    public int Columns { get => columns; set => Set(ref columns, value); }

    public override float MinWidth => WidthOf(columns > 0 ? columns : 1);
    /// <summary>
    /// Without a fixed number of columns it wishes for all children in a single row.
    /// </summary>
    public override float PreferredWidth => WidthOf(columns > 0 ? columns : Math.Max(1, CountShown()));
    public override float MinHeight(float width) => PreferredHeight(width);

    public override float PreferredHeight(float width)
    {
        var rows = RowsOf(CountShown(), ColumnsIn(width - Padding.Width));
        return rows * cellSize.Y + Math.Max(0, rows - 1) * spacing.Y + Padding.Height;
    }

    internal override void Arrange()
    {
        var inner = Inner;
        var count = CountShown();
        var perRow = ColumnsIn(inner.Width);
        var step = cellSize + spacing;
        // Each step includes a gap, and the one after the last cell is taken off: 5 children, 3
        // per row, cells of 100 and gaps of 10 use 320 by 210.
        var used = new Vector2(Math.Min(count, perRow), RowsOf(count, perRow)) * step - spacing;
        // Align counts from the bottom but Inner runs downwards, hence 1 - Align.Y.
        var corner = inner.Min + (inner.Size - used) * new Vector2(Align.X, 1 - Align.Y);
        var at = 0;
        foreach (var child in SceneObject.ChildList)
        {
            if (!Counts(child)) continue;
            var place = corner + step * new Vector2(at % perRow, at / perRow);
            Put(child, place.X, place.Y, cellSize.X, cellSize.Y);
            at++;
        }
    }

    float WidthOf(int cells) => cells * cellSize.X + (cells - 1) * spacing.X + Padding.Width;

    int ColumnsIn(float width)
    {
        if (columns > 0) return columns;
        // The last cell needs no gap, so one is added to the width; the 0.01 keeps rounding from
        // losing a column.
        var fitting = (width + spacing.X + 0.01f) / (cellSize.X + spacing.X);
        // A step of zero gives infinity or NaN, which fails these tests and leaves one column, so
        // perRow is never 0 as a divisor.
        return fitting >= 1 && fitting < 10_000 ? (int)fitting : 1;
    }

    static int RowsOf(int count, int perRow) => (count + perRow - 1) / perRow;

    int CountShown()
    {
        var count = 0;
        foreach (var child in SceneObject.ChildList)
            if (Counts(child)) count++;
        return count;
    }
}
