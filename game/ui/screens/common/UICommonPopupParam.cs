/// <summary>
/// Describes a dialog for UICommonPopup: its texts, the buttons to be seen and the action behind
/// each. ButtonFlags is a set of bits, so that several buttons can be asked for at once. Every
/// setter goes through Set, which writes one field and returns the same object; calls can thus be
/// chained in any order, and a later call replaces an earlier value.
/// </summary>
[Flags]
public enum ButtonFlags
{
    /// <summary>
    /// Has a bit of its own, which the dialog doesn't ask for. A param that never got SetButton
    /// holds 0 instead, and that shows no button either.
    /// </summary>
    None = 2,
    Confirm = 4,
    Cancel = 8,
    Alt = 16,
    All = Confirm | Cancel | Alt,
}

/// <summary>What a dialog says and offers. Its texts are written already, in the player's language.</summary>
public class UICommonPopupParam
{
    public string title;
    public string msg;
    public string cancel;
    public string confirm;
    public string alt;
    /// <summary>Those to be seen.</summary>
    public ButtonFlags buttons;
    public Action onConfirm;
    public Action onCancel;
    public Action onAlt;

    public UICommonPopupParam SetTitle(string text) => Set(ref title, text);
    public UICommonPopupParam SetMessage(string text) => Set(ref msg, text);
    public UICommonPopupParam SetCancel(string text) => Set(ref cancel, text);
    public UICommonPopupParam SetConfirm(string text) => Set(ref confirm, text);
    public UICommonPopupParam SetAlt(string text) => Set(ref alt, text);
    public UICommonPopupParam SetButton(ButtonFlags shown) => Set(ref buttons, shown);
    public UICommonPopupParam SetOnAlt(Action action) => Set(ref onAlt, action);
    public UICommonPopupParam SetOnCancel(Action action) => Set(ref onCancel, action);
    public UICommonPopupParam SetOnConfirm(Action action) => Set(ref onConfirm, action);

    /// <summary>
    /// The ref lets one method write whichever field the setter names.
    /// </summary>
    UICommonPopupParam Set<T>(ref T field, T value)
    {
        field = value;
        return this;
    }
}
