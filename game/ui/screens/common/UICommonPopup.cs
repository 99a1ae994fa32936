/// <summary>Asks the player something. It closes before it answers, so that the answer may open the next one.</summary>
public partial class UICommonPopup : BaseUIPopup<UICommonPopupParam>
{
    public SceneObject goAlt;
    public SceneObject goCancel;
    public SceneObject goConfirm;
    public UIText textTitle;
    public UIText textMsg;
    public UIText textAlt;
    public UIText textCancel;
    public UIText textConfirm;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        RefreshButton();
        RefreshText();
    }

    /// <summary>
    /// Only the flags decide what is seen. A button shown without an action still works: it just
    /// closes the popup.
    /// </summary>
    public void RefreshButton()
    {
        goCancel.Active = IsState(ButtonFlags.Cancel);
        goConfirm.Active = IsState(ButtonFlags.Confirm);
        goAlt.Active = IsState(ButtonFlags.Alt);
    }

    /// <summary>
    /// Without a Param each text is set to null. A text is written even if its button is hidden.
    /// </summary>
    public void RefreshText()
    {
        textTitle.text = Param?.title;
        textMsg.text = Param?.msg;
        textAlt.text = Param?.alt;
        textCancel.text = Param?.cancel;
        textConfirm.text = Param?.confirm;
    }

    /// <summary>Something that can't be taken back happens only after a yes.</summary>
    public static void Ask(string title, string message, Action onConfirm, string yes = null, string no = null) =>
        UIPopupManager.Instance.OpenPopup<UICommonPopup>(new UICommonPopupParam()
            .SetTitle(Localize.Get(title))
            .SetMessage(Localize.Get(message))
            .SetConfirm(Localize.Get(yes ?? LocalizeKey.Localize_Common_Confirm))
            .SetCancel(Localize.Get(no ?? LocalizeKey.Localize_Common_Cancel))
            .SetButton(ButtonFlags.Confirm | ButtonFlags.Cancel)
            .SetOnConfirm(onConfirm));

    /// <summary>
    /// False without a Param, which hides all three buttons. HasFlag wants each bit it is asked
    /// for: with Confirm | Cancel, 4 + 8 = 12, Confirm gives true, while Alt (16) and All (28) give
    /// false.
    /// </summary>
    public bool IsState(ButtonFlags flags) => Param?.buttons.HasFlag(flags) ?? false;

    public void OnConfirmClick() => CloseThen(Param?.onConfirm);

    public void OnCancelClick() => CloseThen(Param?.onCancel);

    public void OnAltClick() => CloseThen(Param?.onAlt);

    /// <summary>
    /// The action comes in as an argument, so it has been read from Param before OnClosePopup runs,
    /// whatever closing does to Param. A null answer only closes the popup.
    /// </summary>
    void CloseThen(Action answer)
    {
        OnClosePopup();
        answer?.Invoke();
    }
}
