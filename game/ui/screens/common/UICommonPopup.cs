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

    public void RefreshButton()
    {
        goCancel.Active = IsState(ButtonFlags.Cancel);
        goConfirm.Active = IsState(ButtonFlags.Confirm);
        goAlt.Active = IsState(ButtonFlags.Alt);
    }

    public void RefreshText()
    {
        textTitle.text = Param?.title;
        textMsg.text = Param?.msg;
        textAlt.text = Param?.alt;
        textCancel.text = Param?.cancel;
        textConfirm.text = Param?.confirm;
    }

    public bool IsState(ButtonFlags flags) => Param?.buttons.HasFlag(flags) ?? false;

    public void OnConfirmClick() => CloseThen(Param?.onConfirm);

    public void OnCancelClick() => CloseThen(Param?.onCancel);

    public void OnAltClick() => CloseThen(Param?.onAlt);

    void CloseThen(Action answer)
    {
        OnClosePopup();
        answer?.Invoke();
    }
}
