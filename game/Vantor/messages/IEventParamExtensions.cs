/// <summary>Tests and unpacks the values of an event message by exact type.</summary>
public static class IEventParamExtensions
{
    /// <summary>
    /// Needs exactly this count and these types, and is false for null. Values made with Create(3,
    /// "hp") don't pass as a single int.
    /// </summary>
    public static bool IsType<T1>(this IEventParam param) => param is EventParam<T1>;

    public static bool IsType<T1, T2>(this IEventParam param) => param is EventParam<T1, T2>;

    public static bool IsType<T1, T2, T3>(this IEventParam param) => param is EventParam<T1, T2, T3>;

    public static bool IsType<T1, T2, T3, T4>(this IEventParam param) => param is EventParam<T1, T2, T3, T4>;

    public static bool IsType<T1, T2, T3, T4, T5>(this IEventParam param) => param is EventParam<T1, T2, T3, T4, T5>;

    /// <summary>
    /// Passes on to EventParam.Cast, so a mismatch throws; use TryCast where the types are
    /// uncertain.
    /// </summary>
    public static EventParam<T1> Cast<T1>(this IEventParam param) => EventParam.Cast<T1>(param);

    public static EventParam<T1, T2> Cast<T1, T2>(this IEventParam param) => EventParam.Cast<T1, T2>(param);

    public static EventParam<T1, T2, T3> Cast<T1, T2, T3>(this IEventParam param) => EventParam.Cast<T1, T2, T3>(param);

    public static EventParam<T1, T2, T3, T4> Cast<T1, T2, T3, T4>(this IEventParam param) => EventParam.Cast<T1, T2, T3, T4>(param);

    public static EventParam<T1, T2, T3, T4, T5> Cast<T1, T2, T3, T4, T5>(this IEventParam param) => EventParam.Cast<T1, T2, T3, T4, T5>(param);

    /// <summary>False, with every output at its default, when the values are of other types or missing.</summary>
    public static bool TryCast<T1>(this IEventParam param, out T1 item1)
    {
        // The test comes first because the cast on its own would throw; it is false for null as
        // well.
        var found = param is EventParam<T1>;
        // On a mismatch the default struct supplies the output: 0 for an int, null for a string.
        var values = found ? (EventParam<T1>)param : default;
        item1 = values.item1;
        return found;
    }

    /// <summary>
    /// The types can be inferred from the declared output variables, so changing one of those from
    /// int to long also changes what is matched.
    /// </summary>
    public static bool TryCast<T1, T2>(this IEventParam param, out T1 item1, out T2 item2)
    {
        var found = param is EventParam<T1, T2>;
        var values = found ? (EventParam<T1, T2>)param : default;
        (item1, item2) = (values.item1, values.item2);
        return found;
    }

    public static bool TryCast<T1, T2, T3>(this IEventParam param, out T1 item1, out T2 item2, out T3 item3)
    {
        var found = param is EventParam<T1, T2, T3>;
        var values = found ? (EventParam<T1, T2, T3>)param : default;
        (item1, item2, item3) = (values.item1, values.item2, values.item3);
        return found;
    }

    public static bool TryCast<T1, T2, T3, T4>(this IEventParam param, out T1 item1, out T2 item2, out T3 item3, out T4 item4)
    {
        // One wrong type among the four is enough to leave all the outputs at their defaults.
        var found = param is EventParam<T1, T2, T3, T4>;
        var values = found ? (EventParam<T1, T2, T3, T4>)param : default;
        (item1, item2, item3, item4) = (values.item1, values.item2, values.item3, values.item4);
        return found;
    }

    /// <summary>
    /// Five values are the most that TryCast takes; six go through EventParam.Cast, which throws on
    /// a mismatch.
    /// </summary>
    public static bool TryCast<T1, T2, T3, T4, T5>(this IEventParam param, out T1 item1, out T2 item2, out T3 item3, out T4 item4, out T5 item5)
    {
        var found = param is EventParam<T1, T2, T3, T4, T5>;
        var values = found ? (EventParam<T1, T2, T3, T4, T5>)param : default;
        (item1, item2, item3, item4, item5) = (values.item1, values.item2, values.item3, values.item4, values.item5);
        return found;
    }
}
