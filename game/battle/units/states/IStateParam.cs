/// <summary>What a state is told when it is entered.</summary>
public interface IStateParam;

public struct StateParam<T1>(T1 item1) : IStateParam
{
    public T1 item1 = item1;
}

public struct StateParam<T1, T2>(T1 item1, T2 item2) : IStateParam
{
    public T1 item1 = item1;
    public T2 item2 = item2;
}

public struct StateParam<T1, T2, T3>(T1 item1, T2 item2, T3 item3) : IStateParam
{
    public T1 item1 = item1;
    public T2 item2 = item2;
    public T3 item3 = item3;
}
