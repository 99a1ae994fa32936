/// <summary>A page with the quests of one kind.</summary>
public abstract class UIQuestNavPanelBase : UINavPanel, IEventListener
{
    public UIQuestScrollerView scrollerView;
    public MissionKind missionKind = MissionKind.Daily;

    /// <summary>Without the one for all of them.</summary>
    public virtual List<QuestData> QuestDatas => [.. User.Quest.GetQuestDatas(missionKind).Where(static quest => quest.TableQuestData.index != 0)];

    public override void OnEnter()
    {
        base.OnEnter();
        EventManager.Default.Add(this);
        // Reloads without keepPosition, unlike OnRefresh, which must not throw the player back
        // after a claim.
        scrollerView.OnEnter(QuestDatas);
    }

    public override void OnExit()
    {
        base.OnExit();
        EventManager.Default.Remove(this);
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        // QuestDatas is built anew on every read, so the list is filtered, and in a subclass
        // sorted, by the present state of the quests.
        scrollerView.OnRefresh(QuestDatas);
    }

    public override void OnRelease()
    {
        base.OnRelease();
        // Release ends the listening too, and so doesn't rely on OnExit having run before.
        EventManager.Default.Remove(this);
        scrollerView.OnRelease();
    }

    public virtual void OnEvent(EventMessage msg)
    {
        if (msg.Msg is EventName.Quest.Refresh or EventName.Quest.Accept or EventName.Time.StartDay) OnRefresh();
    }

    public override bool HasNotification() => User.Quest.HasNotification(missionKind);
}
