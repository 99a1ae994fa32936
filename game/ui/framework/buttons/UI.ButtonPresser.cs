namespace UI;

/// <summary>Tells of a press that lasts.</summary>
public class ButtonPresser : Component, IPointerHover, IPointerPress
{
    /// <summary>In seconds.</summary>
    public float pressTimeThreshold = 3;

    public Action onPointerEnter;
    public Action onPointerUp;

    /// <summary>Once for each press that lasts so long.</summary>
    public Action onPressingSuccess;

    bool isPressing;
    bool isPressingTimeOver;
    double pressStartTime;

    public void OnPointerDown(PointerEvent eventData) => (isPressing, isPressingTimeOver, pressStartTime) = (true, false, Time.Now);

    public void OnPointerUp(PointerEvent eventData)
    {
        isPressing = false;
        onPointerUp?.Invoke();
    }

    public void OnPointerEnter(PointerEvent eventData) => onPointerEnter?.Invoke();

    public void OnPointerExit(PointerEvent eventData) => isPressing = false;

    // Nobody tells a hidden button that the finger has gone.
    protected override void WhenDisabled() => isPressing = false;

    protected override void EachFrame()
    {
        if (!isPressing || isPressingTimeOver || Time.Now - pressStartTime < pressTimeThreshold) return;
        isPressingTimeOver = true;
        onPressingSuccess?.Invoke();
    }
}
