/*
 * Gives states one type through which to ask their machine for a change, and gives machines a
 * shared way to get state objects. The virtual methods do nothing here or answer null or false, so
 * a request that a kind of machine doesn't take up passes silently. Derived machines reuse states:
 * TakeStored fetches one that was left before, Build makes a new one.
 */
namespace Vantor;

/// <summary>What states can ask of their machine. A kind of machine overrides what makes sense for it.</summary>
public abstract class FiniteStateMachine<T>(T owner) where T : EngineObject
{
    public T Owner { get; set; } = owner;

    public virtual void Clear() { }

    public virtual void Update() { }

    public virtual void UpdateLate() { }

    public virtual void UpdateFixed() { }

    public virtual void DrawDebug() { }

    public virtual void DebugGui() { }

    public virtual FiniteState<T> SetNextState(Type type, IEventParam stateParams) => null;

    public virtual FiniteState<T> SetNextStateImmediately(Type type, IEventParam stateParams) => null;

    public virtual FiniteState<T> SetNextStateImmediatelyWithoutOnEnter(Type type, IEventParam stateParams) => null;

    public virtual void SetRemoveState(FiniteState<T> state, bool isWarnning) { }

    public virtual void SetRemoveState(Type type, bool isWarnning) { }

    public virtual void SetRemoveStateImmediately(FiniteState<T> state) { }

    public virtual void AddState(FiniteState<T> state) { }

    public virtual FiniteState<T> GetCurrState(Type type) => null;

    public virtual bool IsCurrentState(Type type) => false;

    public virtual bool IsNextState(Type type) => false;

    public virtual bool IsPreState(Type type) => false;

    public virtual bool Rollback(bool immediately) => false;

    /// <summary>A state of exactly this class out of the store, or null.</summary>
    protected static FiniteState<T> TakeStored(List<FiniteState<T>> store, Type type)
    {
        for (var i = 0; i < store.Count; i++)
        {
            if (store[i].GetType() != type) continue;
            var state = store[i];
            // Out of the store while in use, or a second request could get the same object.
            store.RemoveAt(i);
            return state;
        }
        return null;
    }

    protected FiniteState<T> Build(Type type)
    {
        // Throws for a class without a public parameterless constructor or one not derived from
        // FiniteState.
        var state = (FiniteState<T>)Activator.CreateInstance(type);
        // Sets Machine before a caller can run SetParams, where game states read Machine.Owner.
        state.Init(this);
        return state;
    }
}
