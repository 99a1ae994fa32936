/*
 * Taps, drags and types on the widget pages and then looks for the text that a widget should show
 * in answer. PlaceOf finds an object by its path and gives its middle on the screen, Tap and Drag
 * play the pointer there, and IsRead searches the labels.
 */
using Gallery;

namespace Tests;

/// <summary>Uses the pages of widgets as a player does: with pointer and keys alone.</summary>
public class WidgetsPageTests : WorldTests
{
    static Vector2 PlaceOf(string path) => Camera.Main.WorldToScreen(World.FindObject(path).RectTransform.WorldRect.Center.WithZ());

    static void Tap(string path)
    {
        // A tap is a drag by nothing, in a single step.
        Drag(PlaceOf(path), Vector2.Zero, frames: 1);
        Loop.Run(0.1f);
    }

    static void Drag(Vector2 from, Vector2 by, int frames = 20)
    {
        Input.MovePointer(from);
        Input.PressPointer();
        Loop.RunFrame();
        for (var i = 1; i <= frames; i++)
        {
            // The way is cut into even steps, a frame for each: 400 over 20 frames is 20 at a
            // time, and the last step ends exactly at the goal.
            Input.MovePointer(from + by * i / frames);
            Loop.RunFrame();
        }
        Input.ReleasePointer();
        Loop.RunFrame();
    }

    /// <summary>
    /// The whole text has to agree, not just a part of it.
    /// </summary>
    static bool IsRead(string text) => World.FindAll<Label>().Any(label => label.Text == text);

    [Fact]
    public void EveryWidgetAnswers()
    {
        GalleryShow.Start("widgets");
        Loop.Run(0.1f);
        Tap("Choices/Button");
        Tap("Choices/Button");
        Assert.True(IsRead("Pressed 2 times."));
        Tap("Flavours/Tide");
        Assert.True(IsRead("Tide it is."));
        Drag(PlaceOf("Amount/Slider/Way/Knob"), new Vector2(400, 0));
        Assert.True(IsRead("10"));

        Tap("Name");
        Input.Type("수달");
        // Enter finishes the name, and the greeting is looked for after that.
        Input.PressKey(Key.Enter);
        Loop.Run(0.1f);
        Assert.True(IsRead("Hello, 수달!"));
        Tap("Mood");
        Tap("Row 4");
        Assert.True(IsRead("So 졸려요 today."));

        var walker = World.FindObject("Walker").Transform;
        var before = walker.Position.X;
        Input.PressKey(Key.D);
        Loop.Run(0.3f);
        Assert.True(walker.Position.X > before);

        Drag(PlaceOf("Shelves"), new Vector2(0, 300));
        // A second for the list to come to rest after the pull, before its position is read.
        Loop.Run(1);
        Assert.True(World.FindObject("Shelves/View").Get<ScrollView>().Position.Y < 0.5f);
    }

    [Fact]
    public void AListOfTenThousandJumpsToItsEnd()
    {
        GalleryShow.Start("list");
        Loop.Run(0.1f);
        Tap("Go to 9999");
        Loop.Run(1);
        // Entries count from 0 but are shown from 1, so entry 9999 reads 10,000.
        Assert.True(IsRead("10,000. Found a warm stone. 따뜻한 돌을 찾았다."));
    }
}
