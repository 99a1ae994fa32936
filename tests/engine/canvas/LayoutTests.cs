/*
 * Checks where columns, rows and grids put their children, and how panels grow with their content.
 * Panel builds a canvas around one layout group and arranges it at once; PlaceOf then turns each
 * child's rectangle into a short text that is compared with the expected one. Tests that change
 * something afterwards must arrange again, either by calling CanvasLayout.Arrange or by running a
 * frame. Wordy stands in for text, with a fixed area that it spreads over whatever width it gets.
 */
namespace Tests;

public class LayoutTests : WorldTests
{
    /// <summary>Prefers a width, and a height that shrinks as the width grows, as text does.</summary>
    class Wordy(float width, float area) : Component, ILayoutElement
    {
        public float MinWidth => 10;
        public float PreferredWidth => width;
        public float MinHeight(float given) => PreferredHeight(given);
        /// <summary>
        /// An area of 4000 at a width of 100 gives a height of 40. The width given must not be
        /// zero.
        /// </summary>
        public float PreferredHeight(float given) => area / given;
    }

    static SceneObject Box(float width, float height, params Component[] components)
    {
        var box = new SceneObject("Box", Place.Center(width, height));
        foreach (var component in components) box.Add(component);
        return box;
    }

    static SceneObject Panel(float width, float height, LayoutGroup layout, params SceneObject[] children)
    {
        var panel = new SceneObject("Panel", Place.Center(width, height)) { layout, children };
        new SceneObject("Canvas", Place.Fill) { new Canvas(), panel }.Place();
        CanvasLayout.Arrange();
        return panel;
    }

    /// <summary>Left, top, width and height inside the parent, as one reads a drawing.</summary>
    static string PlaceOf(SceneObject o)
    {
        var rect = o.RectTransform;
        var outer = o.Parent.RectTransform.Rect;
        // The local position is that of the pivot, so adding the rectangle's own minimum gives the
        // lower left corner whatever the pivot is.
        var own = new Rect(rect.LocalPosition.XY() + rect.Rect.Min, rect.Size);
        return FormattableString.Invariant($"{own.Left - outer.Left:0.#} {outer.Top - own.Top:0.#} {own.Width:0.#} {own.Height:0.#}");
    }

    static string[] Places(SceneObject panel) => [.. panel.Children.Select(PlaceOf)];

    [Fact]
    public void AColumnKeepsOwnSizesAndStretchesWhatHangsOnBothEdges()
    {
        // The edges are left, top, right and bottom. The strip gets 200 - 10 - 30 = 160, and the
        // box is centred in that at 10 + 55 = 65. The last child starts at 20 + 30 + 5 + 40 + 5 =
        // 100 and takes the 160 left above the bottom padding.
        var panel = Panel(200, 300, new ColumnLayout { Padding = new Edges(10, 20, 30, 40), Spacing = 5, Align = Align.Top },
            Box(50, 30), new SceneObject("Strip", Place.TopStrip(40)), new SceneObject("Rest", Place.Fill));
        Assert.Equal(["65 20 50 30", "10 55 160 40", "10 100 160 160"], Places(panel));

        // What spans goes with the panel, and stays so.
        panel.RectTransform.Size = new Vector2(300, 200);
        CanvasLayout.Arrange();
        Assert.Equal(["115 20 50 30", "10 55 260 40", "10 100 260 60"], Places(panel));
    }

    [Theory]
    [InlineData(Sizing.Own, 300, "0 0 50 100", "50 0 50 100")]
    [InlineData(Sizing.Preferred, 300, "0 0 80 100", "80 0 40 100")]
    [InlineData(Sizing.Fill, 300, "0 0 170 100", "170 0 130 100")]
    [InlineData(Sizing.Spread, 300, "50 0 50 100", "200 0 50 100")]
    [InlineData(Sizing.Preferred, 70, "0 0 45 100", "45 0 25 100")]
    public void ARowDealsOutItsWidth(Sizing widths, float width, string first, string second)
    {
        var align = widths == Sizing.Spread ? Align.Top : Align.TopLeft;
        // Fill shares out what the preferred widths leave: (300 - 120) / 2 = 90 more for each.
        // Spread puts half a share of the spare 200 on either side of each child. At 70 both start
        // from their least width, 10, and the other 50 is split by what they still want, 70 to 30,
        // giving 45 and 25.
        var panel = Panel(width, 100, new RowLayout { Widths = widths, Heights = Sizing.Fill, Align = align },
            Box(50, 50, new Wordy(80, 100)), Box(50, 50, new Wordy(40, 100)));
        Assert.Equal([first, second], Places(panel));
    }

    [Theory]
    [InlineData(3, 0, "0 0 100 50", "110 0 100 50", "220 0 100 50", "0 60 100 50")]
    [InlineData(2, 2, "0 0 100 50", "110 0 100 50", "0 60 100 50", "110 60 100 50")]
    public void AGridFillsItsRows(int fitting, int columns, params string[] places)
    {
        // The width holds exactly the fitting number of cells, with a gap of 10 between them. Zero
        // columns means as many as fit; the boxes' own size of 1 is ignored.
        var panel = Panel(fitting * 110 - 10, 400, new GridLayout { CellSize = new Vector2(100, 50), Spacing = new Vector2(10, 10), Columns = columns },
            Box(1, 1), Box(1, 1), Box(1, 1), Box(1, 1));
        Assert.Equal(places, Places(panel));
    }

    /// <summary>Heights follow widths through nested groups: a wrapped text makes its bubble and the list around it taller.</summary>
    [Fact]
    public void ContentSizesItsPanels()
    {
        var text = Box(0, 0, new Wordy(400, 4000));
        var bubble = new SceneObject("Bubble", Place.TopStrip(1)) { new FitContent(), new ColumnLayout { Padding = 10, Widths = Sizing.Fill, Heights = Sizing.Preferred }, text };
        var list = Panel(120, 1, new ColumnLayout { Spacing = 5 }, bubble, Box(10, 10));
        // The list has already been arranged at height 1, so the next pass has to grow it. Text at
        // width 100 is 4000 / 100 = 40 tall, the bubble adds 2 * 10, and the list comes to 60 + 5
        // + 10 = 75. Its width stays as given.
        list.Add(new FitContent { Width = false });
        CanvasLayout.Arrange();

        Assert.Equal("10 10 100 40", PlaceOf(text));
        Assert.Equal("0 0 120 60", PlaceOf(bubble));
        Assert.Equal(new Vector2(120, 75), list.RectTransform.Size);
    }

    [Fact]
    public void AChangeIsArrangedWithTheFrameAndASettledLayoutIsLeftAlone()
    {
        var panel = Panel(200, 100, new RowLayout(), Box(50, 50), Box(50, 50), Box(50, 50));
        var last = panel.Children[2];
        panel.Children[0].Active = false;
        Loop.RunFrame();
        Assert.Equal("50 0 50 50", PlaceOf(last));

        World.DestroyNow(panel.Children[1]);
        Loop.RunFrame();
        Assert.Equal("0 0 50 50", PlaceOf(last));

        panel.Add(Box(20, 20));
        // The hidden child and the last one come before the new box here. Moved to the back, the
        // new box stands first in the row and pushes the last one to 20.
        panel.Children[2].MoveToBack();
        Loop.RunFrame();
        Assert.Equal("20 0 50 50", PlaceOf(last));

        last.Add(new Wordy(90, 100));
        panel.Get<RowLayout>().Widths = Sizing.Preferred;
        Loop.RunFrame();
        Assert.Equal(90, last.RectTransform.Width);
        // A disabled element no longer counts, and without one the preferred width is 0.
        last.Get<Wordy>().Enabled = false;
        Loop.RunFrame();
        Assert.Equal(0, last.RectTransform.Width);

        // Moving something by hand, as a drag does, is no reason to arrange anything.
        last.RectTransform.AnchoredPosition += new Vector2(7, 0);
        Loop.RunFrame();
        Assert.Equal("7 0 0 50", PlaceOf(last));
    }

    [Fact]
    public void WhatStandsFreeTakesNoRoom()
    {
        var badge = Box(20, 20, new LayoutHint { StandsFree = true });
        var panel = Panel(200, 100, new RowLayout(), badge, Box(50, 50));
        // The badge keeps its place in the middle, (200 - 20) / 2 = 90 across and 40 down, and the
        // other box starts at 0 as if alone.
        Assert.Equal(["90 40 20 20", "0 0 50 50"], Places(panel));
    }
}
