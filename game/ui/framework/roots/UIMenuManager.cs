/// <summary>The widgets of all kinds of battles.</summary>
public class UIMenuManager : Vantor.MonoSingleton<UIMenuManager>
{
    [MayBeMissing] public UIMode[] uiModes;

    public void Initialize() { }

    public void Release() { }

    public void UpdateLimitTimeOffers() { }
}
