/// <summary>Decides what a unit does: exactly one of its states is current.</summary>
public abstract class UnitStateMachine<T> : IStateMachine
{
    public bool Enabled = true;

    public BaseUnitState IDLE_STATE;
    public BaseUnitState CHASE_STATE;
    public BaseUnitState DEAD_STATE;

    public T Owner { get; private set; }
    public BaseUnitState Current { get; private set; }

    public void Initialize(T owner)
    {
        Owner = owner;
        Enabled = true;
        SetState(IDLE_STATE, null);
    }

    /// <summary>A state may hand over to another one as it is entered; entering the current one begins it anew.</summary>
    public virtual void SetState(BaseUnitState state, IStateParam stateParam)
    {
        Current?.OnExit();
        Current = state;
        state.SetParameter(stateParam);
        state.OnEnter();
    }

    public virtual void UpdateState(float deltaTime)
    {
        if (Enabled) Current?.OnUpdate(deltaTime);
    }

    public virtual void Release()
    {
        Current?.OnExit();
        Enabled = false;
    }

    public bool IsState(BaseUnitState state) => Current == state;
}
