namespace Engine;

/// <summary>A behaviour of a scene object. Derive from it and override the hooks that you need.</summary>
/// <remarks>
/// The hooks of a tree run once the whole tree stands: first WhenCreated of all, then WhenEnabled of all. On an object that
/// starts inactive they wait for its first activation.
/// </remarks>
public abstract class Component : EngineObject
{
    bool enabled = true;

    internal int FrameSlot = -1;
    internal int AfterFrameSlot = -1;
    internal int DebugSlot = -1;
    internal bool Created, Running, Started;

    /// <summary>The object that this is part of; null until it has been added to one.</summary>
    public SceneObject SceneObject { get; internal set; } = null!;

    public Transform Transform => SceneObject.Transform;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (SceneObject is not null) Lifecycle.Refresh(this);
        }
    }

    /// <summary>Enabled, on an object that is active in the world.</summary>
    public bool IsRunning => Running;

    public T? Get<T>() where T : class => SceneObject.Get<T>();
    public T? InChildren<T>(bool inactive = false) where T : class => SceneObject.InChildren<T>(inactive);
    public T? InParents<T>(bool inactive = false) where T : class => SceneObject.InParents<T>(inactive);

    /// <summary>Starts a routine that ends with this object or its deactivation. It runs at once to its first wait.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => Routines.Start(steps, this);

    public void StopRoutine(Routine? routine) => Routines.Stop(routine);

    public void StopRoutines() => Routines.StopAll(this);

    /// <summary>Once, before anything else, as soon as the object is active in the world.</summary>
    protected internal virtual void WhenCreated() { }
    protected internal virtual void WhenEnabled() { }
    /// <summary>Once, before the first EachFrame.</summary>
    protected internal virtual void WhenStarted() { }
    protected internal virtual void EachFrame() { }
    /// <summary>After everybody's EachFrame, tweens, animation and physics of the frame.</summary>
    protected internal virtual void AfterFrame() { }
    /// <summary>Asks <see cref="DebugGui"/> for widgets, in each frame.</summary>
    protected internal virtual void DrawDebug() { }
    protected internal virtual void WhenDisabled() { }
    protected internal virtual void WhenDestroyed() { }
    protected internal virtual void WhenPaused(bool paused) { }
    protected internal virtual void WhenQuit() { }

    internal void MarkDestroyed() => Destroyed = true;

    public override string ToString() => $"{GetType().Name} of {(SceneObject is null ? "no object" : SceneObject.Path)}";
}
