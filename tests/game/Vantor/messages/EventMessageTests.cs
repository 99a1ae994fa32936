/// <summary>
/// Checks event parameters, which carry typed values behind IEventParam, and the pooled messages
/// that transport them. A message is created with its input, receives its output through Response
/// and goes back to the manager with Remove, after which it may be handed out again.
/// </summary>
public class EventMessageTests
{
    enum Kind { One = 1 }

    [Fact]
    public void ValuesAreReadByExactType()
    {
        IEventParam pair = EventParam.Create(3, 4);
        Assert.True(pair.TryCast<int, int>(out var a, out var b));
        Assert.Equal((3, 4), (a, b));

        // Both the number of values and their types must match. A failed read also resets the
        // output, so the 3 read before does not linger in a.
        Assert.False(pair.TryCast<int>(out a));
        Assert.Equal(0, a);
        Assert.False(pair.IsType<int, long>());
        // Matching is exact: an enumeration is not its underlying int, and a string is not an
        // object.
        Assert.False(EventParam.Create(Kind.One).IsType<int>());
        Assert.False(EventParam.Create("text").IsType<object>());
        Assert.Throws<InvalidCastException>(() => pair.Cast<int>());
    }

    [Fact]
    public void MissingValuesClearTheOutputs()
    {
        IEventParam none = null;
        var (number, text) = (1, "old");
        // The call works on a null reference and reports false, while Cast throws on the same
        // null.
        Assert.False(none.TryCast(out number, out text));
        Assert.Equal((0, null), (number, text));
        Assert.Throws<NullReferenceException>(() => none.Cast<int>());
    }

    [Fact]
    public void AMessageCountsItsValues()
    {
        var message = EventMessageManager.CreateMessage("Open", EventParam.Create(true));
        Assert.Equal((true, false, false), (message.IsInParam(0), message.IsInParam(1), message.IsOutParam(0)));
        // Positions count from zero, so six values fill 0 to 5 and position 6 is empty.
        message.Response(EventParam.Create(1, 2, 3, 4, 5, 6));
        Assert.Equal((true, false), (message.IsOutParam(5), message.IsOutParam(6)));
        message.Remove();
    }

    [Fact]
    public void AMessageComesBackClean()
    {
        // Starts from an emptied manager, so that the message removed below is the one handed out
        // next.
        EventMessageManager.Instance.Clear();
        var message = EventMessageManager.CreateMessage("Open", EventParam.Create(1));
        message.Response(EventParam.Create("answer"));
        message.Remove();
        Assert.Equal("", message.Msg);

        // The same instance returns, so leftovers of its first use, such as the old answer, would
        // show up here.
        Assert.Same(message, EventMessageManager.CreateMessage("Close", null));
        Assert.Equal(("Close", null, null), (message.Msg, message.InParams, message.OutParams));
    }
}
