using Vantor;

/// <summary>The game's usual button: it gives way under the finger, clicks, and can open a popup or send a message by itself.</summary>
public class ButtonEx : Button
{
    public bool isAnimation = true;

    /// <summary>A row of the sound table; the usual click unless set.</summary>
    public string soundName;

    /// <summary>The template of the popup to open.</summary>
    [UIPopupName] public string popupName;

    /// <summary>What to send to all channels.</summary>
    public string msg;

    readonly PressTweens tweens = new();

    public ButtonEx() => Transition = Transition.None;

    // Only the first finger counts.
    static bool IsOther(in PointerEvent pointer) => pointer.Id > 0;

    public override void OnPointerClick(PointerEvent eventData)
    {
        if (IsOther(eventData)) return;
        base.OnPointerClick(eventData);
        SoundManager.Instance.OnPlay(string.IsNullOrEmpty(soundName) ? SoundKey.Sound_Common_Button_Default : soundName);
        if (!string.IsNullOrEmpty(popupName)) UIPopupManager.Instance.TryOpenPopup(popupName);
        if (!string.IsNullOrEmpty(msg)) EventManager.Send(msg);
    }

    public override void OnPointerDown(PointerEvent eventData)
    {
        if (IsOther(eventData)) return;
        base.OnPointerDown(eventData);
        if (isAnimation) PlayDownAnimation();
    }

    public override void OnPointerUp(PointerEvent eventData)
    {
        if (IsOther(eventData)) return;
        base.OnPointerUp(eventData);
        if (isAnimation) PlayUpAnimation();
    }

    public void PlayDownAnimation()
    {
        if (Interactable) tweens.Down(Transform);
    }

    public void PlayUpAnimation() => tweens.Up(Transform);
}
