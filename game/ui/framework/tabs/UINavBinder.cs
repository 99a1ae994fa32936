/// <summary>A page with its tab. Either may be missing.</summary>
public record struct UINavBinder<StateType>(UINavPanel panel, UINavSelector selector)
{
    public readonly void Initialize(IUINavSwitch uiSelector, IEventParam eventParam)
    {
        if (panel != null) panel.OnInitialize(eventParam);
        if (selector != null) selector.OnInitialize(uiSelector);
    }

    // Pages whose scene has ended are gone, but what they listen to isn't.
    public readonly void OnRelease()
    {
        if (panel is not null) panel.OnRelease();
        if (selector != null) selector.OnRelease();
    }

    public readonly void OnEnter()
    {
        if (panel != null) panel.OnEnter();
        if (selector != null) selector.OnEnter();
    }

    public readonly void OnExit()
    {
        if (panel is not null) panel.OnExit();
        if (selector != null) selector.OnExit();
    }

    public readonly void OnRefresh()
    {
        if (panel != null) panel.OnRefresh();
        if (selector != null) selector.OnRefresh();
    }

    public readonly void OnActive(bool active)
    {
        if (panel != null) panel.OnActive(active);
        if (selector != null) selector.OnActive(active);
    }
}
