/*
 * Sorts drawings onto pages of limited size, row by row from the top left. Add either gives a
 * drawing a page of its own or puts it on the page being filled, where Fits has already chosen the
 * row. Pages grow only as far as their drawings reach.
 */
namespace Tools.Art;

/// <summary>Places drawings on pages in rows, highest first.</summary>
sealed class PagePacker(int pageSize, int margin)
{
    public sealed class Page
    {
        public List<(Drawing Drawing, int X, int Y)> Drawings { get; } = [];
        public int Width { get; set; }
        public int Height { get; set; }
        public bool Repeats { get; init; }

        internal int RowX, RowY, RowHeight;
    }

    public List<Page> Pages { get; } = [];

    Page? filling;

    public void Add(Drawing drawing, bool alone)
    {
        int width = drawing.Width + margin * 2, height = drawing.Height + margin * 2;
        // Such a page has no margin, and the page being filled stays open for the next drawing.
        if (alone || width > pageSize || height > pageSize)
        {
            var own = new Page { Repeats = alone, Width = drawing.Width, Height = drawing.Height };
            own.Drawings.Add((drawing, 0, 0));
            Pages.Add(own);
            return;
        }
        if (filling is null || !Fits(filling, width, height)) Pages.Add(filling = new Page());
        filling.Drawings.Add((drawing, filling.RowX + margin, filling.RowY + margin));
        filling.RowX += width;
        filling.RowHeight = Math.Max(filling.RowHeight, height);
        filling.Width = Math.Max(filling.Width, filling.RowX);
        filling.Height = filling.RowY + filling.RowHeight;
    }

    bool Fits(Page page, int width, int height)
    {
        // Starts a new row on the page itself, before the height is checked. With a page size of
        // 100 and a margin of 2, drawings 30 wide take 34 each, so the third would end at 102 and
        // moves down.
        if (page.RowX + width > pageSize)
        {
            page.RowY += page.RowHeight;
            page.RowX = page.RowHeight = 0;
        }
        return page.RowY + height <= pageSize;
    }
}
