/*
 * Wraps an action so that disposing runs it once and later calls do nothing.
 */
namespace qo;

/// <summary>Ends when it is disposed.</summary>
public interface ISubscription : IDisposable
{
    bool IsDisposed { get; }
}

public class Subscription(Action unsubscribeAction) : ISubscription
{
    Action _unsubscribeAction = unsubscribeAction;

    public virtual bool IsDisposed { get; private set; }

    public virtual void Dispose()
    {
        if (IsDisposed) return;
        _unsubscribeAction?.Invoke();
        // Lets go of what the action holds, such as the callback.
        _unsubscribeAction = null;
        IsDisposed = true;
    }
}
