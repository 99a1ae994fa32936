/*
 * Clicks a ButtonEx through the canvas and notes its own click and the message it sends in one
 * list, which shows their order. The test is itself the listener on EventManager.UI, from its
 * constructor until Dispose.
 */
namespace Tests;

public class ButtonExTests : WorldTests, IEventListener
{
    readonly List<string> heard = [];

    public ButtonExTests() => EventManager.UI.Add(this);

    public override void Dispose()
    {
        // The event manager is reached statically and would otherwise keep calling a finished
        // test.
        EventManager.UI.Remove(this);
        base.Dispose();
    }

    void IEventListener.OnEvent(EventMessage msg) => heard.Add(msg.Msg);

    SceneObject Make(ButtonEx button)
    {
        button.Clicked = () => heard.Add("click");
        return new SceneObject("Button", Place.Center(100, 100)) { new Image(), button }.Place();
    }

    /// <summary>A second finger does nothing; a button that is off still sends, without a click of its own.</summary>
    [Theory]
    [InlineData(0, true, "click tests.pressed")]
    [InlineData(1, true, "")]
    [InlineData(0, false, "tests.pressed")]
    public void AClickIsHeardBeforeItsMessage(int finger, bool interactable, string expected)
    {
        // Finger 1 leaves the list empty. Switching the button off takes away the click but not
        // the message.
        CanvasInput.Click(Make(new ButtonEx { msg = "tests.pressed", Interactable = interactable }), finger);
        Assert.Equal(expected, string.Join(' ', heard));
    }

    /// <summary>Also while the game stands still.</summary>
    [Fact]
    public void ItGivesWayAndComesBackEachTime()
    {
        // With the scale at zero, the movement can pass only if it runs on real time.
        Time.Scale = 0;
        var o = Make(new ButtonEx());
        // The second press must shrink from 1 again: if the first left its mark, the scale would
        // fall below 0.96.
        for (var press = 0; press < 2; press++)
        {
            CanvasInput.Send(PointerAction.Down, o);
            Loop.Run(0.2f);
            Assert.Equal(0.96f, o.Transform.LocalScale.X, 3);
            CanvasInput.Send(PointerAction.Up, o);
            Loop.Run(0.3f);
            Assert.Equal(1, o.Transform.LocalScale.X, 3);
        }
    }
}
