public abstract class IMonoView : Component
{
    public abstract void OnEnter();
}

/// <summary>The part of a scene that shows a model while its state runs.</summary>
public abstract class IMonoView<T> : Component
{
    public abstract void OnEnter(T model);

    public virtual void OnExit() { }
}
