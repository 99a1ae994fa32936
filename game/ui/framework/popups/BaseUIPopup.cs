/// <summary>The base of all popups: what happens between opening and closing. The popup manager opens and closes them.</summary>
/// <remarks>A popup takes its parameter in Initialize and undoes in Release what it registered there; both call the base.</remarks>
public abstract partial class BaseUIPopup : Component
{
    public delegate void PopupCloseHandler();
    public delegate void PopupOpenHandler();
    public delegate void PopupReleaseHandler();

    static readonly int CLOSE_ANIMATION_HASH = Animator.IdOf("Close");

    /// <summary>Once, as soon as it begins to close.</summary>
    public PopupCloseHandler OnPopupClosed;
    public PopupOpenHandler OnPopupOpened;
    /// <summary>The closing animation is over.</summary>
    public PopupReleaseHandler OnPopupReleased;

    Animator m_Animator;
    AnimatorCloseDetector m_CloseBehaviour;
    CanvasGroup m_CanvasGroup;
    bool hasLeft;

    /// <summary>The back key may close it.</summary>
    public bool SupportsBackKey { get; set; } = true;

    public object Param { get; private set; }

    /// <summary>From its opening to the end of the closing animation.</summary>
    public bool IsActive { get; private set; }

    /// <summary>While the closing animation plays.</summary>
    public bool IsClosing { get; private set; }

    public string TypeName => GetType().Name;

    /// <summary>What the top bar shows while it is open; null leaves the top bar as it is.</summary>
    public virtual CurrencyState[] Currencies => null;

    public virtual Transform Parent => RootManager.UIPopup;

    /// <summary>It was closed, even if it can still be seen.</summary>
    internal bool WasClosed { get; private set; }

    public virtual void Initialize()
    {
        IsActive = true;
        IsClosing = false;
        OnPopupOpened?.Invoke();
        if (m_CanvasGroup != null) m_CanvasGroup.TakesInput = true;
        if (Currencies is { } shown) TopBarCurrencyStateEvent.Trigger(CurrencyStateEventType.Push, shown, this);
    }

    public virtual void Release() => Leave();

    void Leave()
    {
        if (hasLeft) return;
        hasLeft = true;
        if (Currencies is not null) TopBarCurrencyStateEvent.Trigger(CurrencyStateEventType.Pop, pusher: this);
        OnPopupReleased?.Invoke();
        GameEvent.PopupRelease(TypeName);
    }

    /// <summary>Shows again what its parameter and the player's data say.</summary>
    public virtual void Refresh() { }

    public virtual void SetParam(object param) => Param = param;

    /// <summary>For its own close buttons.</summary>
    public virtual void OnClosePopup() => UIPopupManager.Instance.ClosePopup(this);

    /// <summary>In place of all close handlers that it had.</summary>
    public BaseUIPopup SetCloseCallBack(PopupCloseHandler handler)
    {
        OnPopupClosed = handler;
        return this;
    }

    /// <summary>Only the popup manager calls it.</summary>
    public void Close()
    {
        WasClosed = true;
        if (HasCloseAnimation) m_Animator.Fire(CLOSE_ANIMATION_HASH);
        if (m_CanvasGroup != null) m_CanvasGroup.TakesInput = false;
        var handlers = OnPopupClosed;
        OnPopupClosed = null;
        foreach (var handler in Delegate.EnumerateInvocationList(handlers)) Try(handler.Invoke);
        if (m_CloseBehaviour is null) OnClosingAnimationFinished();
    }

    /// <summary>For the popup manager when it failed while it opened: nothing of it stays.</summary>
    internal void Discard()
    {
        WasClosed = true;
        OnPopupClosed = null;
        OnClosingAnimationFinished();
    }

    public void OnClosingAnimationStarted() => IsClosing = true;

    public void OnClosingAnimationFinished()
    {
        End();
        World.DestroyNow(SceneObject);
    }

    protected override void WhenCreated()
    {
        m_CanvasGroup = Get<CanvasGroup>();
        m_Animator = Get<Animator>();
        m_CloseBehaviour = m_Animator?.Behaviour<AnimatorCloseDetector>();
        if (m_CloseBehaviour is null) return;
        m_CloseBehaviour.OnStateEntered += OnClosingAnimationStarted;
        m_CloseBehaviour.OnStateExited += OnClosingAnimationFinished;
    }

    protected override void WhenDestroyed()
    {
        // Its scene ended first: nobody else takes back what it registered.
        if (IsActive) End();
        if (m_CloseBehaviour is null) return;
        m_CloseBehaviour.OnStateEntered -= OnClosingAnimationStarted;
        m_CloseBehaviour.OnStateExited -= OnClosingAnimationFinished;
    }

    /// <summary>Whatever fails here, its object has to go: an invisible popup would still take every press.</summary>
    void End()
    {
        IsActive = false;
        IsClosing = false;
        Try(Release);
        // One that failed before it called the base: others wait for its end.
        Try(Leave);
    }

    /// <summary>An error in one popup stops neither its closing nor that of the others.</summary>
    void Try(Action step)
    {
        try
        {
            step();
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, TypeName);
        }
    }

    bool HasCloseAnimation
    {
        get
        {
            if (m_Animator == null) return false;
            foreach (var parameter in m_Animator.Parameters)
                if (parameter.Id == CLOSE_ANIMATION_HASH) return true;
            return false;
        }
    }
}

/// <summary>A popup that is opened with a parameter; null when it was opened with another one or none.</summary>
public abstract class BaseUIPopup<TParam> : BaseUIPopup where TParam : class
{
    public new TParam Param => base.Param as TParam;
}
