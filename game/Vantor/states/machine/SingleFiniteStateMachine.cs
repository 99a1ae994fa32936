/*
 * Holds one running state and at most one pending state. A request fills NextState and runs its
 * SetParams; ChangeState then leaves and stores the old state and enters the new one, either at
 * the next Update or within the call. With rollback on, each ordinary change pushes the class and
 * parameters of the state left, and Rollback pops them.
 */
namespace Vantor;

/// <summary>Runs one state at a time. Built with rollback, it remembers the way back.</summary>
public class SingleFiniteStateMachine<T>(T owner, bool rollback) : FiniteStateMachine<T>(owner) where T : EngineObject
{
    readonly Stack<ChangeStateInfo> StateInfoStack = new();
    readonly bool UsedRollback = rollback;
    /// <summary>
    /// True from Rollback until its change is done, so that the state left isn't pushed. After A,
    /// B, C the stack holds A and B; Rollback returns to B and leaves only A, so the next one
    /// reaches A instead of C. The Internal methods keep this flag, the public requests reset it.
    /// </summary>
    bool IsRunRollback;

    public FiniteState<T> CurrentState { get; set; }
    public FiniteState<T> NextState { get; set; }
    public List<FiniteState<T>> StoredStates { get; set; } = [];

    /// <summary>Forgets the current and the pending state; the store and the way back stay.</summary>
    public override void Clear()
    {
        CurrentState?.OnExit();
        CurrentState = null;
        // Last, so that a request made by the OnExit above is dropped too.
        NextState = null;
    }

    public override void Update()
    {
        ChangeState();
        CurrentState?.OnUpdate();
    }

    public override void UpdateLate() => CurrentState?.OnLateUpdate();

    public override void UpdateFixed() => CurrentState?.OnFixedUpdate();

    public override void DrawDebug() => CurrentState?.OnDrawDebug();

    public override void DebugGui() => CurrentState?.OnDebugGui();

    /// <summary>Changes at the start of the next update.</summary>
    public override FiniteState<T> SetNextState(Type type, IEventParam nextParams)
    {
        IsRunRollback = false;
        return InternalSetNextState(type, nextParams);
    }

    public override FiniteState<T> SetNextStateImmediately(Type type, IEventParam nextParams)
    {
        IsRunRollback = false;
        return InternalSetNextStateImmediately(type, nextParams);
    }

    public override FiniteState<T> SetNextStateImmediatelyWithoutOnEnter(Type type, IEventParam nextParams)
    {
        IsRunRollback = false;
        var state = GetState(type);
        state.IsOnEnter = false;
        SetPending(state, nextParams);
        ChangeState();
        return state;
    }

    public FiniteState<T> InternalSetNextState(Type type, IEventParam nextParams) => SetPending(GetState(type), nextParams);

    public FiniteState<T> InternalSetNextStateImmediately(Type type, IEventParam nextParams)
    {
        var state = InternalSetNextState(type, nextParams);
        ChangeState();
        return state;
    }

    /// <summary>Goes back to the state before, with the parameters that it had; false when there is none.</summary>
    public override bool Rollback(bool immediately)
    {
        // Popped at the request, not at the change: two calls before one update go back two steps.
        if (!StateInfoStack.TryPop(out var last)) return false;
        IsRunRollback = true;
        if (immediately) InternalSetNextStateImmediately(last.StateType, last.StateParams);
        else InternalSetNextState(last.StateType, last.StateParams);
        return true;
    }

    public override bool IsCurrentState(Type type) => type.IsInstanceOfType(CurrentState);

    public override bool IsNextState(Type type) => type.IsInstanceOfType(NextState);

    public override bool IsPreState(Type type) => GetPrevState() is { } previous && previous == type;

    public Type GetNextState() => NextState?.GetType();

    public Type GetPrevState() => StateInfoStack.TryPeek(out var last) ? last.StateType : null;

    public virtual void PrintLogChangeState(FiniteState<T> newState) { }

    FiniteState<T> GetState(Type type)
    {
        // The running state isn't in the store, so asking for its own class gives a second object,
        // and the new parameters don't overwrite those of the state being left.
        if (TakeStored(StoredStates, type) is { } stored) return stored;
        if (NextState?.GetType() != type) return Build(type);
        var pending = NextState;
        NextState = null;
        return pending;
    }

    FiniteState<T> SetPending(FiniteState<T> state, IEventParam nextParams)
    {
        // Set before SetParams, so that if SetParams itself asks for another state, that later
        // request stands.
        NextState = state;
        state.SetParams(nextParams);
        return state;
    }

    void ChangeState()
    {
        if (NextState == null) return;
        if (CurrentState != null) Leave(CurrentState);
        CurrentState = NextState;
        // Emptied before Enter, so that what OnEnter asks for stays pending for the next update.
        NextState = null;
        CurrentState.Enter();
        IsRunRollback = false;
    }

    void Leave(FiniteState<T> state)
    {
        // Must come before OnExit, which sets StateParams to null; Rollback would otherwise return
        // without the parameters.
        if (UsedRollback && !IsRunRollback) StateInfoStack.Push(state.GenerateChangeStateInfo());
        state.OnExit();
        StoredStates.Add(state);
    }
}
