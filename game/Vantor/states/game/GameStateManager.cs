namespace Vantor;

/// <summary>Runs the game's flow: one main state and any number of sub-states beside it.</summary>
public partial class GameStateManager : MonoSingletonWithCreateDontDestory<GameStateManager>
{
    public SingleFiniteStateMachine<GameStateManager> MainFSM;
    public MultiFiniteStateMachine<GameStateManager> SubFSM;

    protected override void RegisterInstance()
    {
        base.RegisterInstance();
        MainFSM = new SingleFiniteStateMachine<GameStateManager>(this, rollback: false);
        SubFSM = new MultiFiniteStateMachine<GameStateManager>(this);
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

    public void SetNextState<T>(IEventParam nextParams = null) => SetNextState(typeof(T), nextParams);

    public void SetNextState(Type type, IEventParam nextParams = null) => MainFSM?.SetNextState(type, nextParams);

    public void SetNextStateImmediately<T>(IEventParam nextParams = null) => SetNextStateImmediately(typeof(T), nextParams);

    public void SetNextStateImmediately(Type type, IEventParam nextParams = null) => MainFSM?.SetNextStateImmediately(type, nextParams);

    public BaseGameState GetCurrentState() => MainFSM?.CurrentState as BaseGameState;

    /// <summary>One that is asked for counts before it is entered, one on its way out doesn't.</summary>
    public BaseGameSubState GetSubState(Type type) => SubFSM?.GetCurrState(type) as BaseGameSubState;

    public T GetSubState<T>() where T : BaseGameSubState => GetSubState(typeof(T)) as T;

    /// <summary>True for the main state's class and its bases, and for exactly the classes of the sub-states.</summary>
    public bool IsState(Type type) => MainFSM != null && (MainFSM.IsCurrentState(type) || SubFSM.IsCurrentState(type));

    public bool IsState<T>() => IsState(typeof(T));

    public BaseGameSubState AddSubState(Type type, IEventParam nextParams = null) => SubFSM?.SetNextState(type, nextParams) as BaseGameSubState;

    public T AddSubState<T>(IEventParam nextParams = null) where T : BaseGameSubState => AddSubState(typeof(T), nextParams) as T;

    public BaseGameSubState AddSubStateImmediately(Type type, IEventParam nextParams = null) =>
        SubFSM?.SetNextStateImmediately(type, nextParams) as BaseGameSubState;

    public T AddSubStateImmediately<T>(IEventParam nextParams = null) where T : BaseGameSubState => AddSubStateImmediately(typeof(T), nextParams) as T;

    public void RemoveSubState(Type type) => SubFSM?.SetRemoveState(type, true);

    public void RemoveSubState<T>() => RemoveSubState(typeof(T));

    public void RemoveSubState(BaseGameSubState state) => SubFSM?.SetRemoveState(state, true);

    public void RemoveSubStateImmediately(Type type) => SubFSM?.SetRemoveStateImmediately(type);

    public void RemoveSubStateImmediately<T>() => RemoveSubStateImmediately(typeof(T));

    public void RemoveSubStateImmediately(BaseGameSubState state) => SubFSM?.SetRemoveStateImmediately(state);
}
