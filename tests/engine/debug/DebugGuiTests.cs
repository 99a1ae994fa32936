/*
 * Runs small debug tools in a real loop and works them with pointer and keys. Show puts a tool
 * into the world as a component, whose delegate then draws it anew in every frame. The state of
 * the widgets lives in local variables of the test, which the delegate captures and the assertions
 * read. DebugGui.Find gives the place of a text drawn before, so a frame has to have run before
 * anything can be pressed.
 */
namespace Tests;

public class DebugGuiTests : WorldTests
{
    class Asks(Action draw) : Component
    {
        protected internal override void DrawDebug() => draw();
    }

    static void Show(Action draw)
    {
        SceneObject.Create("Tool", new Asks(draw));
        // Draws the tool once, so that its texts can be found right after.
        Loop.RunFrame();
    }

    /// <summary>
    /// Keeps the pointer down over a frame, for tests that go on to drag or to let go elsewhere.
    /// </summary>
    static void Press(Vector2 at)
    {
        Input.MovePointer(at);
        Input.PressPointer();
        Loop.RunFrame();
    }

    static void Release()
    {
        Input.ReleasePointer();
        Loop.RunFrame();
    }

    static void Tap(string text)
    {
        // Throws if the text isn't in view, as Find then yields null.
        Press(DebugGui.Find(text).Value);
        Release();
    }

    [Fact]
    public void WidgetsAnswerToPointerAndKeys()
    {
        var (presses, isOn, speed, name) = (0, false, 1f, "Mo");
        Show(() =>
        {
            using var area = DebugGui.Area(new Rect(100, 100, 300, 400));
            if (DebugGui.Button("Go")) presses++;
            isOn = DebugGui.Toggle("Fast", isOn);
            name = DebugGui.Field(name);
            speed = DebugGui.Slider(speed, 0, 10, DebugStyle.None, height: 20);
        });
        Tap("Go");
        Tap("Fast");
        Assert.Equal((1, true), (presses, isOn));

        Press(DebugGui.Find("Go").Value);
        // Letting go away from the button takes the press back, so the count stays at 1.
        Input.MovePointer(new Vector2(5, 5));
        Release();
        Assert.Equal(1, presses);

        Tap("Mo");
        Input.Type("ss");
        Input.PressKey(Key.Backspace);
        Loop.RunFrame();
        Assert.Equal("Mos", name);
        Assert.True(CanvasInput.IsWriting);
        Input.PressKey(Key.Enter);
        // Arrives in the same frame as Enter but after it, when writing has ended, so it must not
        // reach the name.
        Input.Type("!");
        Loop.RunFrame();
        Assert.Equal(("Mos", false), (name, CanvasInput.IsWriting));

        // The slider is the next below the text field.
        Press(DebugGui.Find("Mos").Value - new Vector2(0, 30));
        // The texts are found at their middle, and the middle of a slider from 0 to 10 is 5.
        Assert.Equal(5, speed, 0.01f);
        Input.MovePointer(new Vector2(2000, 0));
        Loop.RunFrame();
        Assert.Equal(10, speed);
    }

    [Fact]
    public void OnlyWhatIsSeenTakesThePointerFromTheGame()
    {
        var (hidden, seen, game) = (0, 0, 0);
        new SceneObject("Canvas", Place.Fill) { new Canvas(), new SceneObject("Game", Place.Fill) { new Image(), new Button { Clicked = () => game++ } } }.Place();
        Show(() =>
        {
            DebugGui.Matrix = Matrix3x2.CreateScale(2.5f);
            if (DebugGui.Button("", DebugStyle.None, 50, 50)) hidden++;
            if (DebugGui.Button("Seen")) seen++;
        });
        // The scale makes the 50 by 50 button reach 125 from the upper left corner. A press at 120
        // hits it and, since nothing of it is seen, the game as well; one at 130 hits the game
        // alone. The pointer's Y counts from below, hence 720 - 120.
        Press(new Vector2(120, 720 - 120));
        Release();
        Assert.Equal((1, 0, 1), (hidden, seen, game));
        Press(new Vector2(130, 720 - 120));
        Release();
        Assert.Equal((1, 0, 2), (hidden, seen, game));
        Tap("Seen");
        Assert.Equal((1, 1, 2), (hidden, seen, game));
    }

    [Fact]
    public void WindowsArePulledAndTheirListsScrolled()
    {
        var place = new Rect(100, 100, 200, 200);
        var scrolled = Vector2.Zero;
        Show(() =>
        {
            using (DebugGui.Window("Title", ref place))
            using (DebugGui.Scroll(ref scrolled))
                for (var i = 0; i < 20; i++) DebugGui.Label("Row " + i);
        });
        Assert.Null(DebugGui.Find("Row 19"));
        Input.MovePointer(DebugGui.Find("Row 1").Value);
        // Far more than the list is long, so it has to stop with the last row in view.
        Input.TurnWheel(-100);
        Loop.RunFrame();
        Assert.NotNull(DebugGui.Find("Row 19"));
        Assert.Null(DebugGui.Find("Row 0"));

        var title = DebugGui.Find("Title").Value;
        Press(title);
        Input.MovePointer(title + new Vector2(30, -20));
        Loop.RunFrame();
        // The pointer's Y grows upwards and that of the window downwards, so -20 turns 100 into
        // 120.
        Assert.Equal(new Rect(130, 120, 200, 200), place);
        Assert.Equal(title + new Vector2(30, -20), DebugGui.Find("Title").Value);
    }

    [Fact]
    public void AnErrorInOneToolLeavesTheOthers()
    {
        using var log = new HeardLog(isProvoked: true);
        Show(() =>
        {
            // The row is left open by the exception, and the next tool must still get a proper
            // layout.
            DebugGui.Row();
            throw new InvalidOperationException("broken");
        });
        Show(() => DebugGui.Label("Fine"));
        Assert.NotNull(DebugGui.Find("Fine"));
        // Widgets can only be drawn while the loop asks for them, not from the test itself.
        Assert.Throws<InvalidOperationException>(() => DebugGui.Label("Late"));
    }

    [Fact]
    public void SettledWidgetsAllocateNothing()
    {
        var scrolled = Vector2.Zero;
        Show(() =>
        {
            using var row = DebugGui.Row(DebugStyle.Box);
            DebugGui.Button("Go");
            using var list = DebugGui.Scroll(ref scrolled);
            DebugGui.Label("Nothing new");
        });
        var picture = new DrawList();
        long before = 0;
        for (var i = 0; i < 40; i++)
        {
            // The first 20 rounds may allocate while buffers grow. Only the 20 after them are
            // measured.
            if (i == 20) before = GC.GetAllocatedBytesForCurrentThread();
            Loop.Step();
            Loop.Draw(picture);
            Loop.EndFrame();
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // Otherwise an empty picture would pass as one that allocates nothing.
        Assert.NotEmpty(picture.Commands);
    }
}
