/// <summary>Hears that a button was held.</summary>
public delegate void ButtonLongTapEvent();

/// <summary>A button that can also be held. A long tap is no click.</summary>
public class UIButtonLongTap : Button
{
    float longTapDuration = 0.7f;
    bool wasLongTap;
    Routine waiting;

    public ButtonLongTapEvent OnClickLong { get; set; }

    /// <summary>In seconds, from 0.1 to 3.</summary>
    public float LongTapDuration { get => longTapDuration; set => longTapDuration = Math.Clamp(value, 0.1f, 3); }

    public override void OnPointerDown(PointerEvent eventData)
    {
        if (!Interactable) return;
        base.OnPointerDown(eventData);
        wasLongTap = false;
        StopRoutine(waiting);
        waiting = StartRoutine(WaitForLongTap());
    }

    public override void OnPointerUp(PointerEvent eventData)
    {
        base.OnPointerUp(eventData);
        StopRoutine(waiting);
    }

    public override void OnPointerClick(PointerEvent eventData)
    {
        if (!wasLongTap) base.OnPointerClick(eventData);
    }

    IEnumerator<Wait> WaitForLongTap()
    {
        yield return Wait.Seconds(longTapDuration);
        wasLongTap = true;
        OnClickLong?.Invoke();
    }
}
