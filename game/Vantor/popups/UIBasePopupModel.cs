namespace Vantor.UI;

/// <summary>What a popup shows. Without parameters it has no view.</summary>
public class UIBasePopupModel
{
    public UIBasePopupParam BaseParam { get; set; }

    public Transform PopupRoot => BaseParam?.popupRoot;
    public string PopupName => BaseParam?.popupName;
    public string PopupPath => BaseParam?.popupPath;

    public virtual void OnEnter(UIBasePopupParam param) => BaseParam = param;

    public virtual void OnExit() => BaseParam?.OnExit();

    public void AddCloseCallback(Action callback) => BaseParam?.AddCloseCallback(callback);
}
