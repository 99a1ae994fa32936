// For whoever goes on when the popup has gone.
public partial class BaseUIPopup
{
    /// <summary>For routines: <c>yield return popup.Yield();</c></summary>
    public WaitForPopupCompletion Yield() => new(this);

    public static implicit operator WaitForPopupCompletion(BaseUIPopup popup) => popup.Yield();

    /// <summary>For routines of the scheduler.</summary>
    public Wait YieldTiming() => Yield();

    public Task ToTask(CancellationToken cancellation = default) => Tasks.For(Yield(), cancellation);
}

/// <summary>Ends with the popup, however it ended.</summary>
public sealed class WaitForPopupCompletion(BaseUIPopup popup) : WaitObject
{
    public readonly BaseUIPopup Popup = popup;

    public override bool KeepsWaiting => Popup != null;
}
