namespace Vantor.UI;

/// <summary>What a popup is opened with: its view, where that stands, and whom to tell.</summary>
public class UIBasePopupParam
{
    internal static readonly Action SendClosePopup = () => UIStateManager.Send("ClosePopup");

    public Transform popupRoot;
    public string popupName;
    /// <summary>Stands before the name of the view's template.</summary>
    public string popupPath;
    public Action onConfirmCallback;
    public Action onCancelCallback;
    public Action onCloseCallback;
    public bool isLockClose;

    public Action OnConfirmCallback { get => onConfirmCallback; set => onConfirmCallback = value; }
    public Action OnCancelCallback { get => onCancelCallback; set => onCancelCallback = value; }
    public Action OnCloseCallback { get => onCloseCallback; set => onCloseCallback = value; }

    /// <summary>The popup refuses to close.</summary>
    public bool IsLockClose { get => isLockClose; set => isLockClose = value; }

    /// <summary>For its next use; root, name and path stay.</summary>
    public virtual void Initialize()
    {
        onConfirmCallback = onCancelCallback = onCloseCallback = null;
        isLockClose = false;
    }

    public virtual void OnExit() { }
}

/// <summary>The same out of a pool: whoever calls Create calls Dispose, once the popup is closed.</summary>
public class UIBasePopupParam<T> : UIBasePopupParam where T : UIBasePopupParam, new()
{
    public static T Create()
    {
        var param = ObjectPoolManager<T>.Instance.Get();
        param.Initialize();
        return param;
    }

    public static void Dispose(T t) => ObjectPoolManager<T>.Instance.Return(t);
}
