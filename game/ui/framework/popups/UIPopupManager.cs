using Vantor;

/// <summary>Opens and closes all popups. Each has a class with its layout, and is opened by that class or by the name of a template.</summary>
public partial class UIPopupManager : MonoSingletonWithCreateDontDestory<UIPopupManager>
{
    readonly UIPopupStack m_PopupContainer = new();

    /// <summary>The one on top, or null.</summary>
    public BaseUIPopup Current => m_PopupContainer.Current;

    /// <summary>The lowest first.</summary>
    public IReadOnlyList<BaseUIPopup> OpenPopups => m_PopupContainer.Raw;

    public bool IsAnyPopupOpening => m_PopupContainer.Count > 0;

    public bool IsOnlyStageClearPopupOpened => m_PopupContainer.Raw is [UIStageClearPopup];

    public void Initialize() { }

    public void Release()
    {
        ClearPopup();
        ClearReservation();
    }

    public string GetPopupName<T>() where T : BaseUIPopup => typeof(T).Name;

    /// <summary>The lowest open one of exactly this class, or null.</summary>
    public T GetPopup<T>() where T : BaseUIPopup => m_PopupContainer.FindPopupOfType(typeof(T)) as T;

    public bool IsOpen<T>() where T : BaseUIPopup => GetPopup<T>() != null;

    /// <param name="className">For popups that there may not be yet.</param>
    public bool IsOpen(string className) => m_PopupContainer.FindPopupOfType(className) != null;

    public void Refresh() => m_PopupContainer.RefreshAll();

    /// <summary>The one on top.</summary>
    public void ClosePopup()
    {
        if (m_PopupContainer.Pop() is { } popup) ClosePopupInternal(popup);
    }

    public void ClosePopup(BaseUIPopup popup)
    {
        if (popup == null) return;
        m_PopupContainer.Remove(popup);
        ClosePopupInternal(popup);
    }

    /// <summary>The topmost that is a T.</summary>
    public void ClosePopup<T>() where T : BaseUIPopup
    {
        if (m_PopupContainer.Return<T>() is { } popup) ClosePopupInternal(popup);
    }

    public void ClearPopup()
    {
        while (IsAnyPopupOpening) ClosePopup();
    }

    // What screens write themselves changes with the language too.
    protected override void WhenEnabled() => Localize.OnLanguageChanged += Refresh;

    protected override void WhenDisabled() => Localize.OnLanguageChanged -= Refresh;

    protected override void EachFrame()
    {
        if (Input.WentDown(Key.Escape) && !UIDropdown.CloseOpenOne() && BackKeyCloses(Current)) ClosePopup();
        UpdateRegisteredPopup();
    }

    static bool BackKeyCloses(BaseUIPopup top) =>
        top is { SupportsBackKey: true } && (!CanvasInput.IsWriting || IsWrittenIn(top)) && !(TutorialManager.IsValid() && TutorialManager.Instance.TakesBackKey);

    static bool IsWrittenIn(BaseUIPopup popup) => ReferenceEquals(CanvasInput.Selected?.InParents<BaseUIPopup>(), popup);

    /// <summary>It has left the stack already, so whoever hears of it finds the stack without it.</summary>
    void ClosePopupInternal(BaseUIPopup popup)
    {
        var name = popup.TypeName;
        popup.Close();
        EventManager.Send(EventName.UIPopup.Close, name);
        GameEvent.PopupClose(name);
        UpdateRegisteredPopup();
    }
}
