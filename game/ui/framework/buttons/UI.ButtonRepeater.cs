namespace UI;

/// <summary>Clicks a button again and again while it is held, faster after a while. The button's own click comes on top.</summary>
public class ButtonRepeater : Component, IPointerPress, IDragStart
{
    /// <summary>All in seconds.</summary>
    public float ThresholdNoticePressingTime = 0.7f;
    public float FastInputTerm = 0.05f;
    public float SlowInputTerm = 0.1f;

    /// <summary>That of its own object unless set.</summary>
    [MayBeMissing] public Button button;

    double _pressedTime;
    float _pressingTime;
    Routine pressRepeater;

    public bool isPressing
    {
        get => pressRepeater is not null;
        set
        {
            if (value == isPressing) return;
            _pressedTime = value ? Time.Real : 0;
            if (!value) StopRoutine(pressRepeater);
            pressRepeater = value ? StartRoutine(Repeat()) : null;
        }
    }

    /// <summary>How long the latest press has been repeated.</summary>
    public float GetPressingTime() => _pressingTime;

    public void OnStopPressing() => isPressing = false;

    public void ClickButton()
    {
        if (!button.Interactable) return;
        button.Click();
        button.Get<Animator>()?.Fire("Pressed");
    }

    public void OnPointerDown(PointerEvent eventData) => isPressing = true;

    public void OnPointerUp(PointerEvent eventData) => isPressing = false;

    public void OnBeginDrag(PointerEvent eventData) => isPressing = false;

    protected override void WhenCreated() => button ??= Get<Button>();

    protected override void WhenDisabled() => isPressing = false;

    IEnumerator<Wait> Repeat()
    {
        _pressingTime = 0;
        while (true)
        {
            var gap = Time.Real - _pressedTime > ThresholdNoticePressingTime ? FastInputTerm : SlowInputTerm;
            yield return Wait.Seconds(gap);
            _pressingTime += gap;
            ClickButton();
        }
    }
}
