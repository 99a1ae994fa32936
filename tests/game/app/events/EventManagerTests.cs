/*
 * Checks both ways of sending on EventManager: named messages on channels, heard by Ear, and typed
 * events, heard by Purse. Both write to the shared list heard, and Heard returns it as one string
 * and empties it, so a test compares the exact order of deliveries. The manager is static, which
 * is why Dispose clears it after each test.
 */
namespace Tests;

public sealed class EventManagerTests : IDisposable
{
    readonly List<string> heard = [];
    readonly List<EventMessage> messages = [];

    public void Dispose()
    {
        EventManager.Clear();
        EventManager.InitializeStatics();
    }

    class Ear(string name, EventManagerTests test) : IEventListener
    {
        /// <summary>
        /// Runs after the message has been noted, so heard shows the message even if this throws.
        /// </summary>
        public Action<EventMessage> Then;

        public void OnEvent(EventMessage msg)
        {
            test.heard.Add($"{name}:{msg.Msg}{Show(msg.InParams)}");
            test.messages.Add(msg);
            Then?.Invoke(msg);
        }

        /// <summary>
        /// A message without values adds nothing to the text; parameters of other types show only
        /// their type name.
        /// </summary>
        static string Show(IEventParam values) => values switch
        {
            null => "",
            EventParam<int> one => $"({one.item1})",
            EventParam<int, int> two => $"({two.item1},{two.item2})",
            _ => values.GetType().Name,
        };
    }

    string Heard()
    {
        var text = string.Join(" ", heard);
        heard.Clear();
        return text;
    }

    [Fact]
    public void EachSendReachesItsChannelsInOrderWithTheValuesAsOneTuple()
    {
        // The log listener joins first but hears "All" second: the order is that of the channels,
        // not of joining.
        EventManager.LogEvent.Add(new Ear("log", this));
        EventManager.Add(new Ear("game", this));

        EventManager.Send("All");
        EventManager.UI.Send("Nobody");
        EventManager.Default.Send("One", 7);
        // A ready-made tuple and two separate values must arrive in the same form.
        EventManager.Default.Send("Ready", EventParam.Create(1, 2));
        EventManager.Default.Send("Two", 1, 2);
        EventManager.Default.Send<string>("None", null);

        Assert.Equal("game:All log:All game:One(7) game:Ready(1,2) game:Two(1,2) game:None", Heard());
        // These are the two deliveries of "All"; each channel gets a message object of its own.
        Assert.NotSame(messages[0], messages[1]);
    }

    /// <summary>The tutorial leaves the bus and sends on it while it handles a message: nobody else may notice.</summary>
    [Fact]
    public void JoiningLeavingAndSendingDuringADeliveryDisturbNobody()
    {
        var (a, b, c) = (new Ear("a", this), new Ear("b", this), new Ear("c", this));
        // The second ear is added twice and so hears a message twice.
        foreach (var ear in new[] { a, b, b, c }) EventManager.Add(ear);
        a.Then = msg =>
        {
            a.Then = null;
            EventManager.Remove(a);
            // Takes away just one of the two entries, so "Inner" reaches this ear once, and then
            // the newly joined one too. "Outer" goes on with the listeners it started with: still
            // twice here, and not the newcomer.
            EventManager.Remove(b);
            EventManager.Add(new Ear("d", this));
            EventManager.Default.Send("Inner");
        };

        EventManager.Default.Send("Outer");
        Assert.Equal("a:Outer b:Inner c:Inner d:Inner b:Outer b:Outer c:Outer", Heard());
    }

    [Fact]
    public void AFailingListenerEndsTheSendAndTheSenderHearsOfIt()
    {
        // The exception leaves Send at once, so neither the next listener on this channel nor the
        // UI channel hears "Bad".
        EventManager.Add(new Ear("a", this) { Then = _ => throw new InvalidOperationException() });
        EventManager.Add(new Ear("b", this));
        EventManager.UI.Add(new Ear("ui", this));

        Assert.Throws<InvalidOperationException>(() => EventManager.Send("Bad"));
        Assert.Equal("a:Bad", Heard());
    }

    record struct Coin(int Amount);
    record struct Gem(int Amount);

    /// <summary>
    /// Subscriptions are held by event type, so one object can leave the coins and still hear of
    /// gems.
    /// </summary>
    class Purse(string name, EventManagerTests test) : IEvent<Coin>, IEvent<Gem>
    {
        public bool LeavesAtOnce;

        public void OnEvent(Coin eventType)
        {
            test.heard.Add($"{name}:coin{eventType.Amount}");
            if (LeavesAtOnce) this.RemoveListener<Coin>();
        }

        public void OnEvent(Gem eventType) => test.heard.Add($"{name}:gem{eventType.Amount}");
    }

    [Fact]
    public void TypedEventsReachEachListenerOnceLatestFirst()
    {
        var (a, b, c) = (new Purse("a", this), new Purse("b", this) { LeavesAtOnce = true }, new Purse("c", this));
        // The first purse is added again at the end. It is still heard once and keeps its place:
        // were it moved, it would come first, as the latest is called first.
        foreach (var purse in new[] { a, b, c, a }) purse.AddListener<Coin>();
        a.AddListener<Gem>();

        EventManager.TriggerEvent(new Coin(1));
        EventManager.TriggerEvent(new Coin(2));
        EventManager.TriggerEvent(new Gem(3));
        Assert.Equal("c:coin1 b:coin1 a:coin1 c:coin2 a:coin2 a:gem3", Heard());

        a.RemoveListener<Coin>();
        Assert.False(EventManager.SubscriptionExists(typeof(Coin), a));
        Assert.True(EventManager.SubscriptionExists(typeof(Gem), a));
    }
}
