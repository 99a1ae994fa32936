namespace Vantor;

/// <summary>A state that its machine builds once and enters and leaves many times; its fields stay as they were left.</summary>
public abstract class FiniteState<T> where T : EngineObject
{
    public bool IsOnEnter = true;
    public IEventParam StateParams;
    public FiniteStateMachine<T> Machine;

    public virtual void Init(FiniteStateMachine<T> machine) => Machine = machine;

    /// <summary>Runs when the state is asked for, before the old one is left.</summary>
    public virtual void SetParams(IEventParam stateParams) => StateParams = stateParams;

    public virtual string PrintLog() => "";

    public virtual void SetNextState(Type type, IEventParam nextParams = null) => Machine?.SetNextState(type, nextParams);

    public virtual void SetNextStateImmediately(Type type, IEventParam nextParams = null) => Machine?.SetNextStateImmediately(type, nextParams);

    public virtual void SetNextStateImmediatelyWithoutOnEnter(Type type, IEventParam nextParams = null) =>
        Machine?.SetNextStateImmediatelyWithoutOnEnter(type, nextParams);

    public virtual void OnEnter() { }

    public virtual void OnExit() => StateParams = null;

    /// <summary>After every entry, so that the enter hook is left out once only.</summary>
    public virtual void OnReset() => IsOnEnter = true;

    public virtual void OnUpdate() { }

    public virtual void OnLateUpdate() { }

    public virtual void OnFixedUpdate() { }

    public virtual void OnDrawDebug() { }

    public virtual void OnDebugGui() { }

    public ChangeStateInfo GenerateChangeStateInfo() => new(GetType(), StateParams);

    public bool HasParam(int idx) => StateParams != null && idx < StateParams.Length;

    internal void Enter()
    {
        if (IsOnEnter) OnEnter();
        OnReset();
    }
}
