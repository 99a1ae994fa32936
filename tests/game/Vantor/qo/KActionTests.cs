/*
 * Checks the calling order of KActionLong, newest listener first, and that listeners may change
 * the list during a call.
 */
using qo;

namespace Tests;

public class KActionTests
{
    [Fact]
    public void TheLatestListenerIsCalledFirst()
    {
        var action = new KActionLong();
        var heard = new List<string>();
        void First(long value) => heard.Add("first " + value);
        void Once(long value)
        {
            heard.Add("once " + value);
            action -= Once;
            // The listener added here is not heard in the running call, but from the next one on,
            // when First answers twice.
            action += First;
        }
        action += First;
        action += Once;
        action.Invoke(1);
        Assert.Equal(["once 1", "first 1"], heard);
        action.Invoke(2);
        Assert.Equal(["once 1", "first 1", "first 2", "first 2"], heard);
    }
}
