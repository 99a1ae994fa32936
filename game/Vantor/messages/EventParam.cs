/// <summary>Builds the values of an event message and reads them back strictly.</summary>
public static class EventParam
{
    /// <summary>
    /// The types are inferred from the arguments and decide who can unpack the result: Create(5)
    /// holds an int, which a receiver asking for long doesn't match.
    /// </summary>
    public static EventParam<T1> Create<T1>(T1 item1) => new(item1);

    public static EventParam<T1, T2> Create<T1, T2>(T1 item1, T2 item2) => new(item1, item2);

    public static EventParam<T1, T2, T3> Create<T1, T2, T3>(T1 item1, T2 item2, T3 item3) => new(item1, item2, item3);

    public static EventParam<T1, T2, T3, T4> Create<T1, T2, T3, T4>(T1 item1, T2 item2, T3 item3, T4 item4) => new(item1, item2, item3, item4);

    public static EventParam<T1, T2, T3, T4, T5> Create<T1, T2, T3, T4, T5>(T1 item1, T2 item2, T3 item3, T4 item4, T5 item5) => new(item1, item2, item3, item4, item5);

    public static EventParam<T1, T2, T3, T4, T5, T6> Create<T1, T2, T3, T4, T5, T6>(T1 item1, T2 item2, T3 item3, T4 item4, T5 item5, T6 item6) => new(item1, item2, item3, item4, item5, item6);

    /// <summary>
    /// Unboxes a copy. Other types or another count of values raise InvalidCastException, and null
    /// raises NullReferenceException; TryCast returns false for both.
    /// </summary>
    public static EventParam<T1> Cast<T1>(IEventParam param) => (EventParam<T1>)param;

    public static EventParam<T1, T2> Cast<T1, T2>(IEventParam param) => (EventParam<T1, T2>)param;

    public static EventParam<T1, T2, T3> Cast<T1, T2, T3>(IEventParam param) => (EventParam<T1, T2, T3>)param;

    public static EventParam<T1, T2, T3, T4> Cast<T1, T2, T3, T4>(IEventParam param) => (EventParam<T1, T2, T3, T4>)param;

    public static EventParam<T1, T2, T3, T4, T5> Cast<T1, T2, T3, T4, T5>(IEventParam param) => (EventParam<T1, T2, T3, T4, T5>)param;

    /// <summary>
    /// The extension methods stop at five values, so six are unpacked by calling this directly.
    /// </summary>
    public static EventParam<T1, T2, T3, T4, T5, T6> Cast<T1, T2, T3, T4, T5, T6>(IEventParam param) => (EventParam<T1, T2, T3, T4, T5, T6>)param;
}
