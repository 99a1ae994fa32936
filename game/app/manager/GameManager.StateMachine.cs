public partial class GameManager
{
    /// <summary>Holds one state at a time.</summary>
    public class StateMachine
    {
        IState m_State;

        /// <summary>The old one until its OnExit is over; the new one while its OnEnter runs.</summary>
        public IState State => m_State;

        /// <summary>Null leaves the state for none; the state that is held stays as it is.</summary>
        public void Transition(IState state)
        {
            if (ReferenceEquals(state, m_State)) return;
            m_State?.OnExit();
            m_State = state;
            state?.OnEnter();
        }

        public void Update(float deltaTime) => m_State?.OnUpdate(deltaTime);

        public void Exit() => Transition(null);

        public bool IsState<T>() where T : IState => m_State?.GetType() == typeof(T);

        public T GetState<T>() where T : class, IState => m_State as T;
    }
}
