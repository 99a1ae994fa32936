/// <summary>Packs and unpacks what states are told. Unpacking other types than were packed is an error.</summary>
public static class StateParameter
{
    public static StateParam<T1> Create<T1>(T1 t1) => new(t1);
    public static StateParam<T1, T2> Create<T1, T2>(T1 t1, T2 t2) => new(t1, t2);
    public static StateParam<T1, T2, T3> Create<T1, T2, T3>(T1 t1, T2 t2, T3 t3) => new(t1, t2, t3);

    public static StateParam<T1> Cast<T1>(IStateParam param) => (StateParam<T1>)param;
    public static StateParam<T1, T2> Cast<T1, T2>(IStateParam param) => (StateParam<T1, T2>)param;
    public static StateParam<T1, T2, T3> Cast<T1, T2, T3>(IStateParam param) => (StateParam<T1, T2, T3>)param;
}
