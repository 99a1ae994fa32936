/*
 * Keeps a component in step with an observable from the context of a holder on its object or
 * above. Enabling subscribes to the holder and binds, a new context binds again, and disabling
 * undoes both subscriptions.
 */
namespace Engine;

/// <summary>Writes one value of the context into a component, at once and whenever it changes.</summary>
public abstract class ValueSetter<TTarget, TValue> : Component where TTarget : class
{
    ContextHolder? holder;
    Observable<TValue>? source;

    /// <summary>The component of its own object unless set.</summary>
    public TTarget? Target { get; set; }

    /// <summary>Which value it is: <c>context => ((ShopContext)context).Price</c>.</summary>
    public required Func<BindingContext, Observable<TValue>> Source { get; init; }

    public abstract void UpdateTargetValue(TTarget target, TValue value);

    protected internal override void WhenEnabled()
    {
        holder = InParents<ContextHolder>(inactive: true);
        if (holder is null)
        {
            EngineLog.Error($"{this} has no context to read: put a {nameof(ContextHolder)} on its object or above it.");
            return;
        }
        holder.Changed += Bind;
        Bind();
    }

    protected internal override void WhenDisabled()
    {
        // Null when enabling found no holder.
        if (holder is not null) holder.Changed -= Bind;
        Release();
    }

    /// <summary>
    /// Lets go of the old observable first, so that a replaced context no longer writes. Without a
    /// context the target keeps its last value.
    /// </summary>
    void Bind()
    {
        Release();
        if (holder!.Context is not { } context) return;
        source = Source(context);
        source.Changed += Write;
        Write(source.Value);
    }

    void Release()
    {
        if (source is not null) source.Changed -= Write;
        source = null;
    }

    /// <summary>
    /// Looks the target up at each write, so one that is set or added later gets the next change.
    /// </summary>
    void Write(TValue value)
    {
        if ((Target ?? Get<TTarget>()) is { } target) UpdateTargetValue(target, value);
        else EngineLog.Error($"{this} has no {typeof(TTarget).Name} to write into.");
    }
}
