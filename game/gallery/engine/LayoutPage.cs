/*
 * Builds a board with three columns that exercise the layout components: text bubbles in one, rows
 * of stones under five alignments in another, a grid of numbered buttons in the last. Open
 * assembles the tree once; after that only two small components act each frame. One changes the
 * width of the board, which the row layout shares out among the columns, and the other hides one
 * grid button at a time. No code here places a child again by hand, so what moves is the work of
 * the layouts.
 */
namespace Gallery;

public class LayoutPage : GalleryPage
{
    public override string Hint => "Rows, columns and grids in a panel that breathes: everything finds its place again.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        canvas.Add(new SceneObject("Board", Place.Center(1160, 570).Offset(0, -30))
        {
            new Image { Sprite = Plain.Art("Panel") },
            new Breathes(),
            new RowLayout { Padding = new Edges(26, 24, 26, 30), Spacing = 20, Widths = Sizing.Fill, Heights = Sizing.Fill },
            Letters(),
            Alignments(),
            Stones(),
        });
    }

    /// <summary>Texts say how high they must be for the width that they get, and their bubbles follow.</summary>
    static SceneObject Letters()
    {
        var column = new SceneObject("Letters", Place.Fill) { new LayoutHint { Width = 200 }, new ColumnLayout { Spacing = 12, Align = Align.Top } };
        column.Add(Letter("Bubbles are as high as their words need.", Plain.Blue));
        column.Add(Letter("짧은 글", Plain.Pink));
        column.Add(Letter("When the panel narrows, long lines wrap and push everything below them further down.", Plain.Orange));
        return column;
    }

    /// <summary>
    /// The 50 is only a starting height. FitContent sits with a column layout that takes preferred
    /// heights, so the bubble's final height comes from its text at the width it was given, and the
    /// column above stacks the bubbles by that.
    /// </summary>
    static SceneObject Letter(string text, Color color) => new("Letter", Place.TopStrip(50))
    {
        new Image { Sprite = Plain.Art("Button"), Tint = color },
        new FitContent(),
        new ColumnLayout { Padding = new Edges(18, 12, 18, 18), Widths = Sizing.Fill, Heights = Sizing.Preferred },
        Plain.Text(text, Place.Center(0, 0), 20, Align.Left),
    };

    static SceneObject Alignments()
    {
        var column = new SceneObject("Rows", Place.Fill) { new LayoutHint { Width = 200 }, new ColumnLayout { Spacing = 14, Heights = Sizing.Fill } };
        column.Add(Row(new RowLayout { Spacing = 8, Align = Align.Left }, "Left"));
        column.Add(Row(new RowLayout { Spacing = 8, Align = Align.Center }, "Center"));
        column.Add(Row(new RowLayout { Spacing = 8, Align = Align.Right }, "Right"));
        // This row sets no Spacing, unlike the other four, since Spread makes the gaps out of the
        // width that is left over.
        column.Add(Row(new RowLayout { Widths = Sizing.Spread, Align = Align.Center }, "Spread"));
        column.Add(Row(new RowLayout { Spacing = 8, Widths = Sizing.Fill, Align = Align.Center }, "Fill"));
        return column;
    }

    static SceneObject Row(RowLayout layout, string name)
    {
        // Writes into the layout that the caller passed, so each row needs a RowLayout of its own.
        layout.Padding = new Edges(12, 26, 12, 0);
        var row = new SceneObject(name, Place.TopStrip(76)) { new Image { Sprite = Plain.Art("Track"), Tint = Color.Hex("#e3efd2") }, layout };
        // StandsFree keeps the name out of the row's flow; without it the label would be laid out
        // as a fourth item beside the stones.
        row.Add(new SceneObject("Name", Place.TopStrip(24).Offset(0, -7)) { new Label { Text = name, Size = 18, Tint = Plain.Ink }, new LayoutHint { StandsFree = true } });
        Color[] colors = [Plain.Orange, Plain.Green, Plain.Pink];
        // The stones start 30, 38 and 46 wide, so a layout that keeps widths can be told from the
        // one that fills.
        for (var i = 0; i < 3; i++)
            row.Add(new SceneObject("Stone", Place.Center(30 + i * 8, 30)) { new Image { Sprite = Plain.Art("Track"), Tint = colors[i] } });
        return row;
    }

    static SceneObject Stones()
    {
        var grid = new SceneObject("Stones", Place.Fill) { new LayoutHint { Width = 200 }, new GridLayout { CellSize = new Vector2(64, 64), Spacing = new Vector2(10, 10), Align = Align.Top }, new ComesAndGoes() };
        Color[] colors = [Plain.Blue, Plain.Orange, Plain.Green, Plain.Pink, Plain.Sand];
        for (var i = 0; i < 22; i++)
            grid.Add(Plain.Button((i + 1).ToString(), Place.Fill, colors[i % 5]));
        return grid;
    }

    class Breathes : Component
    {
        /// <summary>
        /// The cosine swings the width between 760 and 1160, once in about nine seconds (2π / 0.7).
        /// It starts near 1160, the width that Open gives the board.
        /// </summary>
        protected override void EachFrame() =>
            SceneObject.RectTransform.Width = 960 + 200 * MathF.Cos((float)Time.Now * 0.7f);
    }

    /// <summary>One stone after the other hides for a moment, and the others close ranks.</summary>
    class ComesAndGoes : Component
    {
        /// <summary>
        /// Index of the child that is hidden now. It must stay a valid index into the children.
        /// </summary>
        int away;

        protected override void EachFrame()
        {
            // The counter goes up every two thirds of a second, and steps of 7 around 22 stones
            // give 0, 7, 14, 21, 6 and so on. As 7 and 22 share no factor, each stone gets its
            // turn before one repeats.
            var next = (int)(Time.Now * 1.5) * 7 % SceneObject.Children.Count;
            if (next == away) return;
            // The old stone comes back before the new one goes, so no more than one is hidden by
            // this component.
            SceneObject.Children[away].Active = true;
            SceneObject.Children[away = next].Active = false;
        }
    }
}
