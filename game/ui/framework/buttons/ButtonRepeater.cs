/// <summary>Takes over the clicks of a button: one for a tap, and more and more of them while it is held.</summary>
public class ButtonRepeater : Component, IPointerPress
{
    static readonly List<ButtonRepeater> s_Repeaters = [];

    /// <summary>That of its own object unless set.</summary>
    [MayBeMissing] public Button button;

    /// <summary>Off, it clicks in each frame.</summary>
    public bool acceleration = true;

    /// <summary>In the end it clicks each time that so many frames have passed.</summary>
    public float frameInterval = 2;

    /// <summary>Up to each of these frames, it clicks when none of the bits beside it is set in the number of the frame.</summary>
    public int[] m_checkFrames = [30, 60];
    public int[] m_checkRates = [15, 7];

    /// <summary>A press has turned into more than a tap.</summary>
    public Action OnRepeatStarted;

    bool m_isButtonDown;
    bool m_hasStartedRepeat;
    int m_count;

    /// <summary>Nobody holds a button any more, and the fingers that are still down click nothing.</summary>
    public static void ForceReleaseAll()
    {
        foreach (var repeater in s_Repeaters) repeater.ForceRelease();
    }

    public void ForceRelease() => m_isButtonDown = false;

    public void OnPointerDown(PointerEvent eventData)
    {
        if (!button.Interactable) return;
        (m_isButtonDown, m_hasStartedRepeat, m_count) = (true, false, 0);
    }

    public void OnPointerUp(PointerEvent eventData)
    {
        // A list that is scrolled by the button takes the press away.
        var isTap = m_isButtonDown && !m_hasStartedRepeat && eventData.Dragged is null;
        m_isButtonDown = false;
        if (isTap) button.Click();
    }

    protected override void WhenCreated()
    {
        button ??= Get<Button>();
        button.Enabled = false;
    }

    protected override void WhenEnabled() => s_Repeaters.Add(this);

    protected override void WhenDisabled()
    {
        m_isButtonDown = false;
        s_Repeaters.Remove(this);
    }

    protected override void EachFrame()
    {
        if (!m_isButtonDown) return;
        m_count++;
        if (!IsDue()) return;
        if (!m_hasStartedRepeat) OnRepeatStarted?.Invoke();
        m_hasStartedRepeat = true;
        button.Click();
    }

    bool IsDue()
    {
        if (!acceleration) return true;
        var stage = Array.FindIndex(m_checkFrames, frame => m_count < frame);
        return stage >= 0 ? (m_count & m_checkRates[stage]) == 0 : m_count % frameInterval == 0;
    }
}
