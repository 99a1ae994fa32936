/*
 * Drives scroll views through simulated pointer and wheel input and checks where their content
 * comes to rest. Each test hangs a 400 by 300 window on the shared canvas through Window, feeds it
 * input, lets the loop run and then reads the position. Position.Y is 1 at the top of the content
 * and 0 at its bottom. With 1000 units of content, 700 are hidden, so a move of 70 units changes
 * it by 0.1.
 */
namespace Tests;

public class ScrollingTests : WorldTests
{
    readonly SceneObject canvas = new("Canvas", Place.Fill) { new Canvas() };

    public ScrollingTests() => canvas.Place();

    /// <summary>
    /// Leaves the pointer pressed, so that a caller can look at the view in mid-drag and must
    /// release it itself. The press gets a frame of its own before the first move.
    /// </summary>
    static void Drag(Vector2 from, Vector2 by, int frames = 10)
    {
        Input.MovePointer(from);
        Input.PressPointer();
        Loop.RunFrame();
        for (var i = 1; i <= frames; i++)
        {
            Input.MovePointer(from + by * i / frames);
            Loop.RunFrame();
        }
    }

    ScrollView Window(ScrollView view, float width, float height, Place content)
    {
        canvas.Add(new SceneObject("View", Place.Center(400, 300)) { view, new SceneObject("Content", content) });
        view.Content.Size = new Vector2(width, height);
        return view;
    }

    [Fact]
    public void AFlickGoesOnAndStopsAtTheEdge()
    {
        var view = Window(new ScrollView(), 400, 1000, Place.TopStrip(1000));
        Assert.Equal(1, view.Position.Y);

        Drag(new Vector2(640, 300), new Vector2(0, 100));
        // All 100 units would give 1 - 100 / 700 = 0.857, so a little of the way may be lost
        // before the drag takes hold.
        Assert.InRange(view.Position.Y, 0.86f, 0.9f);
        Input.ReleasePointer();
        Loop.Run(1);
        Assert.InRange(view.Position.Y, 0.1f, 0.8f);

        // Pulled beyond the edge it resists, and then comes back.
        view.Position = Vector2.Zero;
        Drag(new Vector2(640, 300), new Vector2(0, 200));
        // The edge lies at 700. Of the 200 units pulled only 20 to 150 may show.
        Assert.InRange(view.Content.AnchoredPosition.Y, 720, 850);
        Input.ReleasePointer();
        Loop.Run(1);
        Assert.Equal(0, view.Position.Y, 0.001f);
        Assert.Equal(Vector2.Zero, view.Velocity);
    }

    /// <summary>Not a bit further than it takes; what is taller than the window shows its top.</summary>
    [Theory]
    [InlineData(0, 100, 1)]
    [InlineData(250, 100, 650f / 700)]
    [InlineData(900, 100, 0)]
    [InlineData(200, 500, 500f / 700)]
    public void AHiddenPartIsShown(float down, float height, float position)
    {
        // A part 250 down and 100 tall ends at 350, 50 below the window, which gives 1 - 50 / 700.
        // One of 500 doesn't fit into 300, so its top at 200 decides: 1 - 200 / 700.
        var view = Window(new ScrollView(), 400, 1000, Place.TopStrip(1000));
        var part = new SceneObject("Part", Place.TopStrip(height).Offset(0, -down));
        view.Content.SceneObject.Add(part);
        // The second round asks for a part that is already in view, which must move nothing.
        for (var i = 0; i < 2; i++)
        {
            view.Show(part.RectTransform);
            Assert.Equal(position, view.Position.Y, 0.001f);
        }
    }

    [Fact]
    public void ADragAcrossTheDirectionGoesToTheViewAround()
    {
        var outer = Window(new ScrollView(), 400, 1000, Place.TopStrip(1000));
        var inner = new ScrollView { Horizontal = true, Vertical = false };
        outer.Content.SceneObject.Add(new SceneObject("Shelf", Place.TopStrip(300)) { inner, new SceneObject("Content", Place.LeftStrip(900)) });

        Drag(new Vector2(640, 400), new Vector2(-50, 5));
        Assert.True(inner.Position.X > 0 && outer.Position.Y == 1);
        Input.ReleasePointer();
        Drag(new Vector2(640, 400), new Vector2(5, 50));
        Assert.True(outer.Position.Y < 1);
    }

    [Fact]
    public void TheWheelTurnsTheList()
    {
        var view = Window(new ScrollView(), 400, 1000, Place.TopStrip(1000));
        Input.MovePointer(new Vector2(640, 360));
        Input.TurnWheel(-1);
        Loop.Run(1);
        Assert.Equal(110, view.Content.AnchoredPosition.Y, 0.5f);
        // Five notches back are more than the 110 units travelled, so the list has to stop exactly
        // at its top.
        Input.TurnWheel(5);
        Loop.Run(1);
        Assert.Equal(0, view.Content.AnchoredPosition.Y);
    }
}
