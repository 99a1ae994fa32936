using Vantor;

/// <summary>Opens popups by the names of their templates.</summary>
public class UIPopupManager : MonoSingletonWithCreateDontDestory<UIPopupManager>
{
    readonly List<BaseUIPopup> popups = [];

    public T OpenPopup<T>(object param = null) where T : BaseUIPopup => (T)OpenPopup(typeof(T).Name, param);

    public BaseUIPopup OpenPopup(string name, object param = null)
    {
        var popup = Templates.Find(name)?.Copy(RootManager.UIPopup).Get<BaseUIPopup>();
        if (popup is null) return null;
        popup.Param = param;
        popup.Initialize();
        popups.Add(popup);
        return popup;
    }

    public void ClosePopup<T>() where T : BaseUIPopup => ClosePopup(popups.FindLast(popup => popup is T));

    public void ClosePopup(BaseUIPopup popup)
    {
        if (popups.Remove(popup)) popup.Close();
    }

    public void ClearPopup()
    {
        while (popups.Count > 0) ClosePopup(popups[^1]);
    }
}
