using KOL.Vantor.Table;

/// <summary>Lines of missions, each done after the one before.</summary>
public partial class UIMissionPopup : BaseUIPopup<UIMissionPopupParam>, IEventListener
{
    /// <summary>On once the second line is open.</summary>
    public ActiveToggler toggleUnlockIntermediate;
    public UIMissionNavSwitch selector;

    public override void Initialize()
    {
        base.Initialize();
        selector.OnInitialize(new EventParam<UIMissionPopupParam>(Param));
        Refresh();
        LOG.FTUES.Send(LOG.FIRST.OPEN_MISSION);
        EventManager.Default.Add(this);
    }

    public override void Release()
    {
        base.Release();
        selector.OnRelease();
        EventManager.Default.Remove(this);
        EventManager.Send(EventName.Quest.Refresh);
    }

    public override void Refresh()
    {
        base.Refresh();
        selector.OnRefresh();
        RefreshTier(false);
    }

    public void OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.Quest.Refresh) RefreshTier(msg.InParams is EventParam<bool> { item1: true });
    }

    /// <param name="isTransitionTab">Goes on to the second line as soon as it is open.</param>
    void RefreshTier(bool isTransitionTab)
    {
        var isOpen = User.Quest.GetQuestContainer(MissionKind.Beginner).IsMilestoneClaimed();
        toggleUnlockIntermediate.SetToggle(isOpen);
        selector.UpdateNotification();
        if (isTransitionTab && isOpen) selector.OnSelect(UIMissionNavSwitch.State.Intermediate);
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(1040, LocalizeKey.Localize_Quest_2, OnClosePopup,
            Look.Tabs(Place.Fill.Inset(22, 88, 22, 22), selector = new(),
                (LocalizeKey.Localize_Quest_8, new UIMissionNavPanel { missionKind = MissionKind.Beginner }),
                (LocalizeKey.Localize_Quest_9, new UIMissionNavPanel { missionKind = MissionKind.Intermediate })),
            new SceneObject("Open", Place.TopLeft(1, 1)).ShownBy(out toggleUnlockIntermediate),
            Look.Lock(Place.TopLeft(32, 36).Offset(380, -84)).HiddenBy(toggleUnlockIntermediate)),
    ];
}

public class UIMissionNavSwitch : UINavSwitch<UIMissionNavSwitch.State>
{
    public enum State
    {
        Beginner = 0,
        Intermediate = 1,
    }

    public override void OnInitialize(IEventParam eventParam)
    {
        base.OnInitialize(eventParam);
        if (eventParam is EventParam<UIMissionPopupParam> { item1: { } param }) OnSelect(param.kind == MissionKind.Intermediate ? State.Intermediate : State.Beginner);
    }
}
