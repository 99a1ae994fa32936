/// <summary>
/// Carries one to six typed values as the content of an event message, with one struct for each
/// count. A sender passes the struct as IEventParam, which boxes it; a receiver unboxes it to the
/// same struct type and reads item1 onwards. Count and types together make up that type, so a pair
/// of ints doesn't match an int with a string.
/// </summary>
public struct EventParam<T1>(T1 item1) : IEventParam
{
    public T1 item1 = item1;

    public readonly int Length => 1;
}

public struct EventParam<T1, T2>(T1 item1, T2 item2) : IEventParam
{
    public T1 item1 = item1;
    public T2 item2 = item2;

    public readonly int Length => 2;
}

public struct EventParam<T1, T2, T3>(T1 item1, T2 item2, T3 item3) : IEventParam
{
    public T1 item1 = item1;
    public T2 item2 = item2;
    public T3 item3 = item3;

    public readonly int Length => 3;
}

public struct EventParam<T1, T2, T3, T4>(T1 item1, T2 item2, T3 item3, T4 item4) : IEventParam
{
    public T1 item1 = item1;
    public T2 item2 = item2;
    public T3 item3 = item3;
    public T4 item4 = item4;

    public readonly int Length => 4;
}

public struct EventParam<T1, T2, T3, T4, T5>(T1 item1, T2 item2, T3 item3, T4 item4, T5 item5) : IEventParam
{
    public T1 item1 = item1;
    public T2 item2 = item2;
    public T3 item3 = item3;
    public T4 item4 = item4;
    public T5 item5 = item5;

    public readonly int Length => 5;
}

public struct EventParam<T1, T2, T3, T4, T5, T6>(T1 item1, T2 item2, T3 item3, T4 item4, T5 item5, T6 item6) : IEventParam
{
    public T1 item1 = item1;
    public T2 item2 = item2;
    public T3 item3 = item3;
    public T4 item4 = item4;
    public T5 item5 = item5;
    public T6 item6 = item6;

    public readonly int Length => 6;
}
