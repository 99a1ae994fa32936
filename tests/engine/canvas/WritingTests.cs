/*
 * Types, taps and presses keys on a text field, and on a dropdown, and checks the text and the
 * callbacks that follow. The field is 200 wide in the middle of the screen and is tapped by
 * distance from there. Tap, Press and Type each queue input and then run the loop, so their
 * effects are in place when they return. Tests that need several events within one frame talk to
 * Input directly. Both callbacks write into one list, which therefore also shows their order.
 */
namespace Tests;

public class WritingTests : WorldTests
{
    readonly SceneObject canvas = new("Canvas", Place.Fill) { new Canvas() };
    /// <summary>
    /// Text is set before MaxLength, so the sixth letter has to be cut afterwards and the tests
    /// start from "abcde".
    /// </summary>
    readonly TextInput input = new() { Text = "abcdef", MaxLength = 5 };
    readonly List<string> heard = [];

    public WritingTests()
    {
        canvas.Place();
        canvas.Add(new SceneObject("Input", Place.Center(200, 40)) { new Image(), input });
        input.Changed = text => heard.Add(text);
        // The exclamation mark tells a submitted text from a changed one in the same list.
        input.Submitted = text => heard.Add(text + "!");
    }

    /// <summary>
    /// At 99 to either side the tap is just inside the field, before the first or behind the last
    /// letter of a short text. At 300 it is outside.
    /// </summary>
    static void Tap(float x) => Tap(new Vector2(x, 0));

    static void Tap(Vector2 fromCenter)
    {
        Input.MovePointer(new Vector2(640, 360) + fromCenter);
        Input.PressPointer();
        Input.ReleasePointer();
        Loop.Run(0.05f);
    }

    /// <summary>
    /// The keys go down in the order given, so a modifier has to come before the key it is meant
    /// for.
    /// </summary>
    static void Press(params Key[] keys)
    {
        foreach (var key in keys) Input.PressKey(key);
        Loop.RunFrame();
        foreach (var key in keys) Input.ReleaseKey(key);
        Loop.RunFrame();
    }

    static void Type(string text)
    {
        Input.Type(text);
        Loop.RunFrame();
    }

    [Fact]
    public void WritesWhereTheCaretIsAsLongAsThereIsRoom()
    {
        Type("x");
        Assert.Equal("abcde", input.Text);

        Tap(-99);
        Press(Key.Delete);
        // Deleting "a" made room for one letter, so the second one is dropped.
        Type("이끼");
        Assert.Equal("이bcde", input.Text);
        Tap(99);
        Press(Key.Backspace);
        // The line break is refused, the otter counts as one letter though it is two chars in a
        // string, and "x" finds the five places taken.
        Type("\n🦦x");
        Assert.Equal("이bcd🦦", input.Text);
        Press(Key.Backspace);
        Press(Key.Enter);
        Assert.Equal(["bcde", "이bcde", "이bcd", "이bcd🦦", "이bcd", "이bcd!"], heard);

        // What comes together with a press elsewhere was still written here.
        Input.Type("z");
        Tap(300);
        Type("y");
        Assert.Equal("이bcdz", input.Text);
    }

    [Fact]
    public void ASelectionIsReplacedAndCarriedByTheClipboard()
    {
        // Zero means no limit here: the next text has ten letters and stays whole.
        input.MaxLength = 0;
        input.Text = "warm stone";
        Tap(99);
        // Selects the last word, "stone", which is then cut and pasted in front of "warm ".
        Press(Key.Shift, Key.Control, Key.Left);
        Press(Key.Control, Key.X);
        Assert.Equal("warm ", input.Text);
        Press(Key.Home);
        Press(Key.Control, Key.V);
        Type(" ");
        Assert.Equal("stone warm ", input.Text);
        Press(Key.Control, Key.A);
        input.Accepts = char.IsDigit;
        Type("a12b");
        Assert.Equal("12", input.Text);
    }

    [Fact]
    public void ANumberIsReplacedUnlessThePointerAsksForLess()
    {
        input.Text = "120";
        input.BeginsSelected = true;
        Tap(99);
        Type("3");
        Assert.Equal("3", input.Text);
        Type("45");
        // The first tap selected all of "120". This one comes while the field is already being
        // written in, so it only sets the caret before "345".
        Tap(-99);
        Type("1");
        Assert.Equal("1345", input.Text);

        // A drag selects from where it began.
        Tap(300);
        Input.MovePointer(new Vector2(739, 360));
        Input.PressPointer();
        Loop.RunFrame();
        Input.MovePointer(new Vector2(541, 360));
        Input.ReleasePointer();
        Loop.Run(0.05f);
        Type("7");
        Assert.Equal("7", input.Text);
    }

    [Fact]
    public void ControlCountsForAKeyEvenWhenLetGoFirst()
    {
        Tap(99);
        Input.PressKey(Key.Control);
        Loop.RunFrame();
        Input.PressKey(Key.A);
        // Control is up again before the frame runs, so the state at its end wouldn't do: A must
        // count with what was held when it went down.
        Input.ReleaseKey(Key.Control);
        Input.ReleaseKey(Key.A);
        Loop.Run(0.05f);
        Type("x");
        Assert.Equal("x", input.Text);
    }

    [Fact]
    public void ShiftCountsForNoKeyThatCameBeforeIt()
    {
        Tap(99);
        // Home and Delete take away "a", and only End selects with Shift. Had Shift counted for
        // Home too, Delete would have emptied the field.
        foreach (var key in (Key[])[Key.Home, Key.Delete, Key.Shift, Key.End]) Input.PressKey(key);
        Loop.RunFrame();
        Assert.Equal("bcde", input.Text);
        Type("x");
        Assert.Equal("x", input.Text);
    }

    [Fact]
    public void AClipboardWithoutTextPastesNothing()
    {
        string copied = null;
        Clipboard.Connect(() => copied, text => copied = text);
        Tap(99);
        Press(Key.Control, Key.A);
        Press(Key.Control, Key.V);
        Assert.Equal("abcde", input.Text);
    }

    /// <summary>A long text moves so that the caret stays in the field, and a tap finds the letter that is seen.</summary>
    [Fact]
    public void ALongTextFollowsTheCaret()
    {
        input.MaxLength = 0;
        Tap(0);
        input.Text = string.Concat(Enumerable.Repeat("wide letters ", 10));
        Press(Key.End);
        var caret = World.FindObject("Caret").RectTransform;
        var field = input.SceneObject.RectTransform.WorldRect;
        Assert.InRange(caret.WorldRect.Right, field.Center.X, field.Right);
        Press(Key.Home);
        Assert.InRange(caret.WorldRect.Left, field.Left, field.Center.X);
        Press(Key.End);
        // The field now shows the end of 130 letters. A tap that ignored how far the text has
        // moved would put the mark near the beginning.
        Tap(-80);
        Type("#");
        Assert.InRange(input.Text.IndexOf('#'), 90, 125);
    }

    [Fact]
    public void ADropdownOpensChoosesAndCloses()
    {
        var dropdown = new Dropdown { Options = ["one", "two", "three"], Changed = option => heard.Add("option " + option) };
        canvas.Add(new SceneObject("Choice", Place.Center(200, 40).Offset(300, 0)) { new Image(), dropdown, new SceneObject("Text", Place.Fill) { new Label() } });
        Loop.RunFrame();
        Assert.Equal("one", dropdown.InChildren<Label>().Text);

        Tap(300);
        Assert.True(dropdown.IsOpen);
        Tap(300);
        Assert.False(dropdown.IsOpen);
        Tap(300);
        Tap(-300);
        Assert.False(dropdown.IsOpen);

        Tap(300);
        // This overload adds (640, 360), which fits because the row's place is counted from the
        // middle of the screen.
        Tap(World.FindObject("Row 1").RectTransform.WorldRect.Center);
        // Rows count from 0, and opening and closing without a choice has reported nothing.
        Assert.Equal(["option 1"], heard);
        Assert.Equal("two", dropdown.InChildren<Label>().Text);
        Assert.False(dropdown.IsOpen);
    }
}
