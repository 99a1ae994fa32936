/*
 * Shows a list of ten thousand rows that is served by a small number of cells. The list asks Diary
 * for the count, the size of a row and a filled cell; Diary picks one of three prototypes by the
 * row's index and has the list hand out a cell of that kind. Buttons beside the list jump to fixed
 * rows, and a label counts the cells that exist. Nothing is stored per row, so what a row shows
 * must follow from its index alone.
 */
namespace Gallery;

public class ListPage : GalleryPage
{
    public override string Hint => "Ten thousand rows of three kinds; only those in view exist. Drag, flick, turn the wheel, or jump.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var list = new ListView { Spacing = 8, Padding = new Edges(4, 6, 4, 6), Source = new Diary() };
        canvas.Add(new SceneObject("Diary", Place.Center(660, 580).Offset(-180, -30))
        {
            new Image { Sprite = Plain.Art("Panel") },
            new SceneObject("List", Place.Fill.Inset(24, 22, 48, 28)) { list },
            Plain.ScrollBar(Place.RightStrip(14).Inset(0, 26, 0, 30).Offset(-20, 0)),
        });
        list.Reload();

        var board = new SceneObject("Jumps", Place.Center(320, 560).Offset(360, -30)) { new ColumnLayout { Spacing = 14, Align = Align.Top } };
        // These are indices from zero, so the captions add one: 9,999 reads "Go to 10,000". Each
        // button's handler captures its own row, since foreach makes a new variable for each
        // round.
        foreach (var row in new[] { 0, 2_500, 5_000, 9_999 })
        {
            var jump = Plain.Button($"Go to {row + 1:N0}", Place.TopStrip(62), Plain.Orange, () => list.JumpTo(row, viewOffset: 0.3f, seconds: 0.8f, ease: Ease.InOutCubic));
            jump.Name = "Go to " + row;
            board.Add(jump);
        }
        var cells = Plain.Text("", Place.TopStrip(60));
        // Sits on the text object itself because it looks for the Label there.
        cells.Add(new CountsCells { List = list });
        board.Add(cells);
        canvas.Add(board);
    }

    /// <summary>A head for each day, small notes, and now and then a picture of somebody.</summary>
    class Diary : IListSource
    {
        /// <summary>
        /// The prototypes are static, so they are built once and shared by each Diary. TakeCell
        /// gets the prototype to say which kind is wanted, and Words is the pattern that Fill later
        /// completes.
        /// </summary>
        static readonly Cell head = Kind("Head", () => new SceneObject("Head", Place.Fill)
        {
            new Image { Sprite = Plain.Art("Strip"), Tint = Plain.Green },
            new Cell { Words = "Day {0:N0}" },
            Plain.Text("", Place.Fill.Inset(18, 0), 22, Align.Left, bold: true),
        });

        static readonly Cell note = Kind("Note", () => new SceneObject("Note", Place.Fill)
        {
            new Image { Sprite = Plain.Art("Track"), Tint = Plain.Cream },
            new Cell { Words = "{0:N0}. Found a warm stone. 따뜻한 돌을 찾았다." },
            Plain.Text("", Place.Fill.Inset(20, 0), 20, Align.Left),
        });

        static readonly Cell portrait = Kind("Portrait", () => new SceneObject("Portrait", Place.Fill)
        {
            new Image { Sprite = Plain.Art("Button"), Tint = Plain.Pink },
            new Cell { Words = "{0:N0}. Somebody said hello!" },
            Plain.Text("", Place.Fill.Inset(120, 4, 20, 10), 24, Align.Left, bold: true),
            new SceneObject("Face", Place.Left(76, 76).Offset(24, 3)) { new Image { Sprite = Plain.Art("Knob"), Tint = Plain.Blue } },
        });

        public int GetNumberOfCells(ListView scroller) => 10_000;

        /// <summary>
        /// Must split the rows in the same way as GetCellView, or a cell would get the height of
        /// another kind. In each eight rows the first is a head of 44, the sixth a portrait of 110,
        /// and the rest are notes of 54.
        /// </summary>
        public float GetCellViewSize(ListView scroller, int dataIndex) => dataIndex % 8 == 0 ? 44 : dataIndex % 8 == 5 ? 110 : 54;

        public ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
        {
            // A taken cell may have served another row before, so it is filled each time and
            // nothing in it may be relied on.
            var cell = scroller.TakeCell(dataIndex % 8 == 0 ? head : dataIndex % 8 == 5 ? portrait : note);
            // Heads count days and the others count rows: index 8 gives "Day 2", while index 13
            // gives a portrait with number 14.
            cell.Fill(dataIndex % 8 == 0 ? dataIndex / 8 + 1 : dataIndex + 1);
            return cell;
        }

        static Cell Kind(string name, Func<SceneObject> build) => new Template(name, build).Prototype.Get<Cell>();
    }

    class Cell : ListCell
    {
        public string Words;

        /// <summary>
        /// Needs Words to be set and a Label below the cell. Only the text changes from row to row;
        /// the rest comes from the prototype.
        /// </summary>
        public void Fill(int number) => InChildren<Label>().Text = string.Format(Words, number);
    }

    class CountsCells : Component
    {
        public ListView List;
        /// <summary>
        /// No count can be -1, so the first frame writes the text even when there are no cells yet.
        /// </summary>
        int shown = -1;

        protected override void EachFrame()
        {
            var made = List.Content.SceneObject.Children.Count;
            if (made == shown) return;
            shown = made;
            Get<Label>().Text = $"{made} cells serve them all.";
        }
    }
}
