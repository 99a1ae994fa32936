/// <summary>The button of a tab. It answers as soon as it is pressed, unless its content is locked.</summary>
public class UINavSelector : Component, IPointerPress
{
    /// <summary>
    /// Like inactiveObject it may be left unset; OnActive then passes over it.
    /// </summary>
    [MayBeMissing] public SceneObject activeObject;
    [MayBeMissing] public SceneObject inactiveObject;
    /// <summary>The red dot.</summary>
    [MayBeMissing] public SceneObject notification;
    /// <summary>Selects nothing unless set.</summary>
    public int selectorIndex = -1;
    [MayBeMissing] public UILockContent m_UILockEntity;

    /// <summary>
    /// OnInitialize sets it, and that has to come before the first press, since OnTabSelected calls
    /// it without a null check.
    /// </summary>
    public IUINavSwitch NavSwitch { get; set; }

    public virtual void OnInitialize(IUINavSwitch navSwitch)
    {
        NavSwitch = navSwitch;
        OnActive(false);
    }

    public virtual void OnRelease() { }

    public virtual void OnRefresh() { }

    public virtual void OnEnter() => OnActive(true);

    public virtual void OnExit() => OnActive(false);

    public virtual void OnActive(bool active)
    {
        if (activeObject != null) activeObject.Active = active;
        // Opposite to activeObject, so a tab with both objects shows one or the other.
        if (inactiveObject != null) inactiveObject.Active = !active;
    }

    public virtual void OnTabSelected(int index)
    {
        // A tab without a lock counts as unlocked. The look doesn't change here; that is left to
        // OnEnter and OnExit.
        if (m_UILockEntity is null or { IsUnlock: true }) NavSwitch.OnSelect(index);
    }

    public virtual void OnPointerDown(PointerEvent eventData)
    {
        if (selectorIndex >= 0) OnTabSelected(selectorIndex);
    }

    /// <summary>
    /// A lock that was assigned beforehand is kept; otherwise it is looked up on the tab's own
    /// object.
    /// </summary>
    protected override void WhenCreated() => m_UILockEntity ??= Get<UILockContent>();
}
