public class UIWarningPopupParam
{
    public string msg;
    public Action onOkClick;
    public Action onNoClick;
}

/// <summary>Asks before something that can't be undone. It stays open until whoever asked closes it.</summary>
public partial class UIWarningPopup : BaseUIPopup<UIWarningPopupParam>
{
    public UIText textMsg;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        textMsg.text = Param?.msg;
    }

    public void OnOkClick() => Param?.onOkClick?.Invoke();

    public void OnNoClick() => Param?.onNoClick?.Invoke();
}
