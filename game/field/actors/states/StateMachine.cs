/// <summary>
/// Keeps the states by type and passes updates to the current one; before the first successful
/// Transition there is none, and Update does nothing.
/// </summary>
public class StateMachine : IStateService
{
    readonly Dictionary<Type, IState> m_States = [];
    IState m_CurrentState;

    public void Transition<T>(bool canTransitionSelf = false) where T : IState
    {
        if (!m_States.TryGetValue(typeof(T), out var state)) return;
        if (ReferenceEquals(state, m_CurrentState) && !canTransitionSelf) return;
        m_CurrentState?.OnExit();
        // Set before OnEnter, so that a transition made from within OnEnter leaves the new state
        // and not the old one.
        m_CurrentState = state;
        state.OnEnter();
    }

    public void AddState<T>(T state) where T : IState => m_States.TryAdd(typeof(T), state);

    public void Update(float deltaTime) => m_CurrentState?.OnUpdate(deltaTime);

    public bool IsState<T>() where T : IState => m_CurrentState?.GetType() == typeof(T);
}
