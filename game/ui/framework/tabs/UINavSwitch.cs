/// <summary>What the buttons of tabs know of their owner.</summary>
public interface IUINavSwitch
{
    void OnSelect(int index);
}

/// <summary>Shows one of several pages, each with a tab: <see cref="Look.Tabs"/> lays them out.</summary>
/// <typeparam name="StateType">Names the pages in their order.</typeparam>
public abstract class UINavSwitch<StateType> : Component, IUINavSwitch where StateType : struct, Enum
{
    public UINavBinder<StateType>[] uiNavBinders = [];

    public StateType CurrentState { get; set; }

    /// <summary>The number of the open page; -1 before there is one.</summary>
    public int Selection { get; private set; } = -1;

    UINavBinder<StateType> Current => uiNavBinders[Selection];

    /// <summary>Opens the first page, or the one that was open before.</summary>
    public virtual void OnInitialize(IEventParam eventParam)
    {
        foreach (var binder in uiNavBinders) binder.Initialize(this, eventParam);
        var first = Math.Clamp(Selection, 0, uiNavBinders.Length - 1);
        // All pages have been hidden, also the one that was open.
        Selection = -1;
        OnSelect(first);
    }

    public virtual void OnRelease()
    {
        if (Selection >= 0) Current.OnExit();
        foreach (var binder in uiNavBinders) binder.OnRelease();
    }

    public virtual void OnRefresh() => Current.OnRefresh();

    public virtual void OnUpdate() { }

    public virtual void OnSelect(int selection)
    {
        if (selection == Selection) return;
        if (Selection >= 0) Current.OnExit();
        Selection = selection;
        Current.OnEnter();
    }

    public virtual void OnSelect(StateType state) => OnSelect(Convert.ToInt32(state));

    public virtual void OnEnter() => Current.OnEnter();

    public virtual void OnExit() => Current.OnExit();

    /// <summary>Sets the red dots.</summary>
    public void UpdateNotification()
    {
        foreach (var (panel, selector) in uiNavBinders)
            if (selector?.notification is { } dot) dot.Active = panel != null && panel.HasNotification();
    }
}
