/*
 * Checks two classes of the same name that click again while a button is held. ButtonRepeater
 * counts frames and works on the Button beside it, while UI.ButtonRepeater goes by seconds. Clicks
 * of both end in one counter.
 */
namespace Tests;

public class ButtonRepeaterTests : WorldTests
{
    int clicks, repeats;

    SceneObject Make(params Component[] components)
    {
        var o = new SceneObject("Button", Place.Center(100, 100)) { new Image(), new Button { Clicked = () => clicks++ } };
        foreach (var component in components) o.Add(component);
        o.Place();
        // One frame passes before the first press, so that the components are running by then.
        Loop.RunFrame();
        return o;
    }

    /// <summary>
    /// No Click is sent, so the single click of a short tap must come from the repeater itself on
    /// release.
    /// </summary>
    void Hold(SceneObject o, int frames)
    {
        CanvasInput.Send(PointerAction.Down, o);
        for (var i = 0; i < frames; i++) Loop.RunFrame();
        CanvasInput.Send(PointerAction.Up, o);
    }

    /// <summary>The first one comes in frame 16, and from frame 60 on one in every second.</summary>
    [Theory]
    [InlineData(15, true, 1, 0)]
    [InlineData(16, true, 1, 1)]
    [InlineData(59, true, 5, 1)]
    [InlineData(63, true, 7, 1)]
    [InlineData(5, false, 5, 1)]
    public void ATapClicksOnceAndAHoldMoreAndMore(int frames, bool acceleration, int expected, int expectedRepeats)
    {
        // After 15 frames the release makes the one click; after 16 the repeat has made it and the
        // release adds none. By frame 59 there are five, and frames 60 and 62 make seven. Without
        // acceleration each of the five frames clicks.
        Hold(Make(new ButtonRepeater { acceleration = acceleration, OnRepeatStarted = () => repeats++ }), frames);
        Assert.Equal((expected, expectedRepeats), (clicks, repeats));
    }

    [Fact]
    public void WhatIsLetGoFromOutsideClicksNoMore()
    {
        var o = Make(new ButtonRepeater());
        CanvasInput.Send(PointerAction.Down, o);
        // Comes before the first repeat, so neither the second that follows nor the late release
        // may click.
        ButtonRepeater.ForceReleaseAll();
        Loop.Run(1);
        CanvasInput.Send(PointerAction.Up, o);
        Assert.Equal(0, clicks);
    }

    /// <summary>Every tenth of a second, and twice as often after 0.7.</summary>
    [Fact]
    public void ATimedOneGetsFasterUntilADragBegins()
    {
        var o = Make(new UI.ButtonRepeater());
        CanvasInput.Send(PointerAction.Down, o);
        Loop.Run(0.55f);
        Assert.InRange(clicks, 4, 5);
        Loop.Run(1);
        // About 7 clicks until 0.7 and 17 in the remaining 0.85 seconds make 24; the range allows
        // for the rounding to frames.
        Assert.InRange(clicks, 21, 25);
        // The pointer is still down, so it is the drag alone that stops the clicks.
        CanvasInput.Send(PointerAction.BeginDrag, o);
        var before = clicks;
        Loop.Run(1);
        Assert.Equal(before, clicks);
    }
}
