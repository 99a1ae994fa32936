namespace Engine;

/// <summary>Fills a page with rectangles that come one by one: in rows, each for those of about one height.</summary>
sealed class PageRows(int pageWidth, int pageHeight)
{
    readonly List<Row> rows = [];

    struct Row
    {
        public int Top, Height, Used;
    }

    public void Clear() => rows.Clear();

    /// <summary>False when there is no room left for it.</summary>
    public bool Find(int width, int height, out int x, out int y)
    {
        var best = -1;
        for (var i = 0; i < rows.Count; i++)
            if (rows[i].Height >= height && rows[i].Height <= height * 1.4f + 4 && rows[i].Used + width <= pageWidth && (best < 0 || rows[i].Height < rows[best].Height)) best = i;
        if (best < 0)
        {
            var top = rows.Count == 0 ? 0 : rows[^1].Top + rows[^1].Height;
            x = y = 0;
            if (top + height > pageHeight || width > pageWidth) return false;
            rows.Add(new Row { Top = top, Height = height });
            best = rows.Count - 1;
        }
        var row = rows[best];
        (x, y) = (row.Used, row.Top);
        row.Used += width;
        rows[best] = row;
        return true;
    }
}
