/// <summary>Quests on tabs, one for each kind.</summary>
public abstract class UIQuestPopupBase<TParam, TSelector, TState> : BaseUIPopup<TParam>, IEventListener where TParam : QuestKindParam where TSelector : UIQuestKindNavSwitch<TState> where TState : struct, Enum
{
    /// <summary>
    /// Filled while the subclass builds its Layout, which has to happen before Initialize uses it.
    /// </summary>
    public TSelector selector;

    /// <summary>For the records.</summary>
    protected abstract string FirstTime { get; }

    public override void Initialize()
    {
        base.Initialize();
        selector.OnInitialize(new EventParam<QuestKindParam>(Param));
        Refresh();
        LOG.FTUES.Send(FirstTime);
        // Registered last, so that no message reaches OnEvent before the selector is initialized.
        EventManager.Default.Add(this);
    }

    public override void Release()
    {
        base.Release();
        selector.OnRelease();
        EventManager.Default.Remove(this);
    }

    public override void Refresh()
    {
        base.Refresh();
        selector.OnRefresh();
        selector.UpdateNotification();
    }

    public virtual void OnEvent(EventMessage msg)
    {
        // Renews the marks on the tabs alone; an open page listens to the same three messages and
        // reloads its list itself.
        if (msg.Msg is EventName.Quest.Refresh or EventName.Quest.Accept or EventName.Time.StartDay) selector.UpdateNotification();
    }
}

public abstract class UIQuestKindNavSwitch<TState> : UINavSwitch<TState> where TState : struct, Enum
{
    public override void OnInitialize(IEventParam eventParam)
    {
        base.OnInitialize(eventParam);
        // Opens the tab of the kind that was asked for. Without a parameter, or with an empty one,
        // the pattern doesn't match and the selection stays as the base class left it.
        if (eventParam is EventParam<QuestKindParam> { item1: { } param }) OnSelect(GetSelectionIndex(param.kind));
    }

    public abstract int GetSelectionIndex(MissionKind kind);
}
