/// <summary>One of the pages of a screen with tabs. It is laid out like any widget and fills the place that the tabs leave.</summary>
public abstract class UINavPanel : Component, IWidget
{
    public abstract SceneObject Layout();

    /// <summary>What the top bar shows while this page is open; null leaves the top bar as it is.</summary>
    public virtual CurrencyState[] Currencies => null;

    bool m_HasCurrencies;

    /// <param name="eventParam">What the screen tells all of its pages.</param>
    public virtual void OnInitialize(IEventParam eventParam) => OnActive(false);

    public virtual void OnRelease() { }

    public virtual void OnRefresh() { }

    public virtual void OnEnter()
    {
        OnActive(true);
        if (m_HasCurrencies || Currencies is not { } shown) return;
        m_HasCurrencies = true;
        TopBarCurrencyStateEvent.Trigger(CurrencyStateEventType.Push, shown, this);
    }

    public virtual void OnExit()
    {
        OnActive(false);
        if (!m_HasCurrencies) return;
        m_HasCurrencies = false;
        TopBarCurrencyStateEvent.Trigger(CurrencyStateEventType.Pop, pusher: this);
    }

    public virtual void OnActive(bool active) => SceneObject.Active = active;

    /// <summary>Something waits here: its tab gets a red dot.</summary>
    public virtual bool HasNotification() => false;

    public virtual bool IsLock() => false;
}
