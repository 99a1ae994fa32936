/// <summary>What an actor of the field is doing.</summary>
public abstract class StateBase<T>(T owner) : IState where T : Component
{
    public T Owner { get; } = owner;

    public virtual void OnEnter() { }

    public virtual void OnUpdate(float deltaTime) { }

    public virtual void OnExit() { }

    public Routine StartRoutine(IEnumerator<Wait> routine) => Owner.StartRoutine(routine);
}
