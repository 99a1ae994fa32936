/*
 * Checks a button that tells a tap from a long hold, the limits of its hold time, and a group that
 * turns images grey. The pointer events are sent by hand in the order of a real press.
 */
namespace Tests;

public class LongTapTests : WorldTests
{
    /// <summary>A held button tells of it once, and its release is no click.</summary>
    [Theory]
    [InlineData(0.3f, 1, 0)]
    [InlineData(2, 0, 1)]
    public void AButtonIsTappedOrHeld(float seconds, int clicks, int longTaps)
    {
        int clicked = 0, held = 0;
        var button = new UIButtonLongTap { Clicked = () => clicked++, OnClickLong = () => held++ };
        var o = new SceneObject("Button", Place.Center(100, 100)) { new Image(), button };
        o.Place();
        CanvasInput.Send(PointerAction.Down, o);
        Loop.Run(seconds);
        CanvasInput.Send(PointerAction.Up, o);
        // A release over the button brings a Click even after a long hold, and the button has to
        // swallow it.
        CanvasInput.Send(PointerAction.Click, o);
        Loop.Run(1);
        Assert.Equal((clicks, longTaps), (clicked, held));
    }

    /// <summary>
    /// The setter holds the time between 0.1 and 3 seconds.
    /// </summary>
    [Theory]
    [InlineData(5, 3)]
    [InlineData(0, 0.1f)]
    public void TheTimeStaysInItsLimits(float asked, float given) =>
        Assert.Equal(given, new UIButtonLongTap { LongTapDuration = asked }.LongTapDuration);

    [Fact]
    public void AGroupTurnsGreyWithAllThatIsInIt()
    {
        // One image is on the group's own object and the other on a child, so the group must
        // search downwards too.
        Image hidden = new(), shown = new();
        var group = new UIGrayscaleGroup();
        new SceneObject("Card", Place.Center(100, 100)) { shown, group, new SceneObject("Hidden", Place.Fill) { hidden } }.Place();
        group.SetGrayscale(true);
        Assert.Equal((1, 1), (shown.Material.Gray, hidden.Material.Gray));
        group.Grayscale = false;
        // Switching off takes the material away altogether instead of setting its grey to zero.
        Assert.Null(hidden.Material);
    }
}
