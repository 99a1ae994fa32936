/*
 * Checks a scrolling list that makes cells just for the rows in view and uses them again for
 * others. Rows is the source: the list asks it for the count, for each row's size and for a cell,
 * which Rows takes from the list by prototype and marks with its row. Cells and Shown read those
 * marks back, so a test can tell which rows are on screen. The list is 200 tall and set up in the
 * constructor, but it loads nothing until a test gives it a source and calls Reload.
 */
namespace Tests;

public class ListViewTests : WorldTests
{
    class Cell : ListCell
    {
        public int Row = -1;
        public int Refreshed;
        public override void RefreshCellView() => Refreshed++;
        /// <summary>
        /// Minus one marks a cell that was released, which no real row can have.
        /// </summary>
        public override void Release() => Row = -1;
    }

    /// <summary>Every tenth row is a header of its own kind and size.</summary>
    class Rows(int count) : IListSource
    {
        readonly Cell row = new Template("Row", () => new SceneObject("x", Place.Fill) { new Cell() }).Prototype.Get<Cell>();
        readonly Cell header = new Template("Header", () => new SceneObject("x", Place.Fill) { new Cell() }).Prototype.Get<Cell>();

        /// <summary>
        /// Asked counts how often the list wanted the number of rows, which reveals whether it has
        /// loaded at all.
        /// </summary>
        public int Count = count, Asked;

        public int GetNumberOfCells(ListView scroller)
        {
            Asked++;
            return Count;
        }

        public float GetCellViewSize(ListView scroller, int dataIndex) => dataIndex % 10 == 0 ? 60 : 40;

        public ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
        {
            // The cell may have shown another row before, so its row has to be written every time.
            var cell = scroller.TakeCell(dataIndex % 10 == 0 ? header : row);
            cell.Row = dataIndex;
            return cell;
        }
    }

    readonly ListView list = new();

    public ListViewTests() => new SceneObject("Canvas", Place.Fill) { new Canvas(), new SceneObject("List", Place.Center(300, 200)) { list } }.Place();

    /// <summary>
    /// With inactive set, the result also holds cells waiting to be used again. Sorting by row
    /// makes it independent of the order of the children.
    /// </summary>
    Cell[] Cells(bool inactive = false) => [.. list.SceneObject.AllInChildren<Cell>(inactive).OrderBy(cell => cell.Row)];
    string Shown => string.Join(" ", Cells().Select(cell => cell.Row));

    [Fact]
    public void OnlyTheRowsInViewHaveCells()
    {
        var rows = new Rows(10_000);
        list.Source = rows;
        Loop.RunFrame();
        // Setting the source alone loads nothing, not even with a frame.
        Assert.Equal(0, rows.Asked);

        list.Reload();
        // The header and three rows fill 60 + 3 * 40 = 180 of the 200, so a fifth is partly seen.
        Assert.Equal("0 1 2 3 4", Shown);
        Assert.Equal(60, list.SceneObject.RectTransform.WorldRect.Top - Cells()[1].SceneObject.RectTransform.WorldRect.Top);

        list.JumpTo(5_000);
        Assert.Equal("5000 5001 5002 5003 5004", Shown);
        Assert.Equal("Header(Clone)", Cells()[0].SceneObject.Name);
        // Small uneven steps pass through many offsets, so cells of both kinds are given back and
        // taken again. The bound below shows that they don't pile up.
        for (var progress = 0f; progress < 1; progress += 0.013f)
        {
            list.Progress = progress;
            Loop.RunFrame();
        }
        list.Progress = 1;
        Loop.RunFrame();
        Assert.Equal(9_999, Cells()[^1].Row);
        Assert.InRange(Cells(inactive: true).Length, 5, 9);
    }

    [Fact]
    public void AReloadStartsAtTheTopOrKeepsItsPlace()
    {
        var rows = new Rows(100);
        list.Source = rows;
        list.Reload();
        list.Progress = 0.5f;
        Loop.RunFrame();
        var middle = Shown;
        rows.Count = 200;
        list.Reload(keepPosition: true);
        // What is kept is the share scrolled, not the row: with twice as many rows, the middle
        // shows others.
        Assert.Equal(0.5f, list.Progress, 0.001f);
        Assert.NotEqual(middle, Shown);
        list.Reload();
        Assert.Equal("0 1 2 3 4", Shown);

        list.Refresh();
        Assert.All(Cells(), cell => Assert.Equal(1, cell.Refreshed));

        rows.Count = 0;
        list.Reload(keepPosition: true);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void EachRowKeepsItsCellWhenTheListIsReloaded()
    {
        list.Source = new Rows(100);
        list.Reload();
        // In the middle of a row more of them are seen, so a cell is left over at the next one.
        list.JumpTo(13, cellOffset: 0.5f);
        // From half of row 13, the view touches six rows: 20 + 4 * 40 + 20 = 200. Rows 1 to 5 fill
        // it exactly, so one cell is spare, and the reload must not swap it for one in use.
        list.JumpTo(1);
        var before = Cells();
        list.Reload(keepPosition: true);
        Assert.Equal(before, Cells());
    }

    [Fact]
    public void AReleaseReachesShownAndRecycledCells()
    {
        list.Source = new Rows(100);
        list.Reload();
        list.JumpTo(10);
        // Rows 31 to 35 have no header among them, so the header cell of row 10 is left waiting
        // and the release has a recycled cell to reach.
        list.JumpTo(31);
        Assert.NotEmpty(Cells(inactive: true).Except(Cells()));
        list.Release();
        Loop.RunFrame();
        Assert.Equal("", Shown);
        Assert.All(Cells(inactive: true), cell => Assert.Equal(-1, cell.Row));
    }

    [Fact]
    public void AListCanLieOnItsSide()
    {
        var shelf = new ListView { Horizontal = true, Vertical = false, Spacing = 10, Padding = new Edges(5, 20, 0, 0), Source = new Rows(100) };
        list.SceneObject.Parent.Add(new SceneObject("Shelf", Place.Center(150, 100)) { shelf });
        shelf.Reload();
        var cells = shelf.SceneObject.AllInChildren<Cell>();
        Assert.Equal([0, 1, 2], cells.Select(cell => cell.Row));
        var (second, window) = (cells[1].SceneObject.RectTransform.WorldRect, shelf.SceneObject.RectTransform.WorldRect);
        // Left padding, the header and the spacing give 5 + 60 + 10 = 75. The height is 100 less
        // the 20 of padding at the top.
        Assert.Equal(new Rect(window.Left + 75, window.Bottom, 40, 80), second);
        shelf.JumpTo(99);
        Assert.Contains(shelf.SceneObject.AllInChildren<Cell>(), cell => cell.Row == 99);
    }

    [Fact]
    public void AHiddenListLoadsWhenItIsSeen()
    {
        var rows = new Rows(100);
        list.SceneObject.Active = false;
        list.Source = rows;
        list.Reload();
        Assert.Equal(0, rows.Asked);
        list.SceneObject.Active = true;
        Loop.RunFrame();
        Assert.Equal("0 1 2 3 4", Shown);
    }

    [Fact]
    public void AJumpCanTakeItsTime()
    {
        var arrived = 0;
        list.Source = new Rows(100);
        list.Reload();
        list.JumpTo(50, viewOffset: 0.4f, seconds: 0.5f, ease: Ease.OutCirc, done: () => arrived++);
        Loop.Run(0.25f);
        // Halfway through the time the list must be on its way, neither at the start nor at the
        // goal.
        Assert.InRange(Cells()[0].Row, 5, 48);
        Loop.Run(0.3f);
        Assert.Equal(1, arrived);
        var row = Cells().Single(cell => cell.Row == 50).SceneObject.RectTransform.WorldRect;
        // The offset is a share of the view: 0.4 * 200 = 80 below its top.
        Assert.Equal(80, list.SceneObject.RectTransform.WorldRect.Top - row.Top, 0.1f);
    }

    [Fact]
    public void ScrollingAllocatesNothing()
    {
        list.Source = new Rows(10_000);
        list.Reload();
        void Scroll()
        {
            for (var i = 0; i < 100; i++)
            {
                list.Progress = i / 100f;
                Loop.RunFrame();
            }
        }
        // The first pass makes the cells and lets lists grow; the second goes the same way and
        // must find everything there.
        Scroll();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Scroll();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
