using Vantor;

/// <summary>Opens popups by the names of their templates.</summary>
public class UIPopupManager : MonoSingletonWithCreateDontDestory<UIPopupManager>
{
    public void OpenPopup(string name) => Templates.Find(name)?.Copy(RootManager.UIPopup);
}
