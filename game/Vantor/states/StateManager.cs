namespace Vantor;

/// <summary>Runs one main state and any number of sub-states beside it, from its first use to the end of the program.</summary>
public abstract partial class StateManager<TManager, TMain, TSub>(bool rollback) : MonoSingletonWithCreateDontDestory<TManager>
    where TManager : StateManager<TManager, TMain, TSub>, new()
    where TMain : FiniteState<TManager>
    where TSub : FiniteState<TManager>
{
    public SingleFiniteStateMachine<TManager> MainFSM;
    public MultiFiniteStateMachine<TManager> SubFSM;

    protected override void RegisterInstance()
    {
        base.RegisterInstance();
        MainFSM = new SingleFiniteStateMachine<TManager>((TManager)this, rollback);
        SubFSM = new MultiFiniteStateMachine<TManager>((TManager)this);
    }

    protected override void EachFrame()
    {
        MainFSM.Update();
        SubFSM.Update();
    }

    protected override void AfterFrame()
    {
        MainFSM.UpdateLate();
        SubFSM.UpdateLate();
    }

    /// <summary>Changes in the next frame.</summary>
    public void SetNextState<T>(IEventParam nextParams = null) => SetNextState(typeof(T), nextParams);

    public void SetNextState(Type type, IEventParam nextParams = null) => MainFSM?.SetNextState(type, nextParams);

    public void SetNextStateImmediately<T>(IEventParam nextParams = null) => SetNextStateImmediately(typeof(T), nextParams);

    public void SetNextStateImmediately(Type type, IEventParam nextParams = null) => MainFSM?.SetNextStateImmediately(type, nextParams);

    /// <summary>One that is asked for counts before it is entered, one on its way out doesn't.</summary>
    public TSub GetSubState(Type type) => SubFSM?.GetCurrState(type) as TSub;

    public T GetSubState<T>() where T : TSub => GetSubState(typeof(T)) as T;

    /// <summary>True for the main state's class and its bases, and for exactly the classes of the sub-states.</summary>
    public bool IsState(Type type) => MainFSM != null && (MainFSM.IsCurrentState(type) || SubFSM.IsCurrentState(type));

    public bool IsState<T>() => IsState(typeof(T));

    public TSub AddSubState(Type type, IEventParam nextParams = null) => SubFSM?.SetNextState(type, nextParams) as TSub;

    public T AddSubState<T>(IEventParam nextParams = null) where T : TSub => AddSubState(typeof(T), nextParams) as T;

    public TSub AddSubStateImmediately(Type type, IEventParam nextParams = null) => SubFSM?.SetNextStateImmediately(type, nextParams) as TSub;

    public T AddSubStateImmediately<T>(IEventParam nextParams = null) where T : TSub => AddSubStateImmediately(typeof(T), nextParams) as T;

    public void RemoveSubState(Type type) => SubFSM?.SetRemoveState(type, true);

    public void RemoveSubState<T>() => RemoveSubState(typeof(T));

    public void RemoveSubState(TSub state) => SubFSM?.SetRemoveState(state, true);

    public void RemoveSubStateImmediately(Type type) => SubFSM?.SetRemoveStateImmediately(type);

    public void RemoveSubStateImmediately<T>() => RemoveSubStateImmediately(typeof(T));

    public void RemoveSubStateImmediately(TSub state) => SubFSM?.SetRemoveStateImmediately(state);
}
