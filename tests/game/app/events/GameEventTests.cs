/*
 * Checks that a handler of the static OnPopupClosed can remove itself while it is called, without
 * keeping that call from the handlers after it.
 */
namespace Tests;

public class GameEventTests
{
    [Fact]
    public void WhoLeavesWhileCalledIsCalledForTheLastTime()
    {
        var calls = new List<string>();
        void Once(string name)
        {
            calls.Add("once " + name);
            GameEvent.OnPopupClosed -= Once;
        }
        void Always(string name) => calls.Add("always " + name);

        GameEvent.OnPopupClosed += Once;
        GameEvent.OnPopupClosed += Always;
        GameEvent.PopupClose("a");
        GameEvent.PopupClose("b");
        // Removed before the last call, so "c" must reach nobody.
        GameEvent.OnPopupClosed -= Always;
        GameEvent.PopupClose("c");
        Assert.Equal(["once a", "always a", "always b"], calls);
    }
}
