/*
 * Checks scrolling and snapping to a row by its index. The constructor puts ten rows of 100 into a
 * view 300 high and hides one, which leaves 900 of content and 600 to scroll.
 */
namespace Tests;

public class ScrollTests : WorldTests
{
    readonly ScrollView view = new();

    public ScrollTests()
    {
        SceneObject.Create("Camera", new Camera());
        var content = new SceneObject("Content", Place.TopStrip(0)) { new FitContent { Width = false }, new ColumnLayout() };
        for (var i = 0; i < 10; i++) content.Add(new SceneObject("Row" + i, Place.TopStrip(100)));
        content.Children[1].Active = false;
        new SceneObject("Canvas", Place.Fill) { new Canvas(), new SceneObject("View", Place.Center(300, 300)) { view, content } }.Place();
        Loop.Run(0.1f);
    }

    /// <summary>How far down it is.</summary>
    float Down => (1 - view.Position.Y) * 600;

    /// <summary>Who isn't shown doesn't count, and behind the last rows there is nothing.</summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(2, 200)]
    [InlineData(8, 600)]
    [InlineData(50, 600)]
    public void AnElementComesToTheTop(int index, float down)
    {
        // Index 2 is the third row that shows, 200 down; 8 would be at 800 but stops at 600.
        view.ScrollToIndex(index, 0);
        Assert.Equal(down, Down, 0.5f);
        // Back to the top, or the timed scroll would already start at its goal.
        view.ScrollToIndex(0, 0);
        view.ScrollToIndex(index, 0.3f);
        Loop.Run(0.5f);
        Assert.Equal(down, Down, 0.5f);
    }

    [Fact]
    public void TheLatestScrollCounts()
    {
        view.ScrollToIndex(50, 1);
        Loop.Run(0.5f);
        Assert.InRange(Down, 200, 400);
        // If the first scroll went on, its second half would pull the view down to 600 again.
        view.ScrollToIndex(0, 0.2f);
        Loop.Run(1);
        Assert.Equal(0, Down, 0.5f);
    }

    /// <summary>
    /// Nine rows show, so index 4 is the middle one; 9 lies behind the last and stays at the
    /// bottom, 0.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(4, 0.5f)]
    [InlineData(9, 0)]
    public void SnapsBetweenTheEnds(int index, float position) => Assert.Equal(position, view.GetSnapPosY(index));
}
