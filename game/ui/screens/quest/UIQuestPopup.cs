using KOL.Vantor.Table;

/// <summary>What there is to do today, this week and this month.</summary>
public class UIQuestPopup : BaseUIPopup<UIQuestPopupParam>
{
    public UIQeustNavSwitch selector;

    public override void Initialize()
    {
        base.Initialize();
        selector.OnInitialize(new EventParam<UIQuestPopupParam>(Param));
        Refresh();
        LOG.FTUES.Send(LOG.FIRST.OPEN_QUEST);
    }

    public override void Release()
    {
        base.Release();
        selector.OnRelease();
    }

    public override void Refresh()
    {
        base.Refresh();
        selector.OnRefresh();
        selector.UpdateNotification();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(LocalizeKey.Localize_ContentName_Quest, OnClosePopup,
            Look.Tabs(Place.Fill.Inset(22, 88, 22, 22), selector = new(),
                (LocalizeKey.Localize_Quest_3, new UIQuestNavPanel { missionKind = MissionKind.Daily }),
                (LocalizeKey.Localize_Quest_4, new UIQuestNavPanel { missionKind = MissionKind.Weekly }),
                (LocalizeKey.Localize_Quest_5, new UIQuestNavPanel { missionKind = MissionKind.Monthly }))),
    ];
}

public class UIQeustNavSwitch : UINavSwitch<UIQeustNavSwitch.State>
{
    public enum State
    {
        Daily = 0,
        Weekly = 1,
        Monthly = 2,
    }

    public override void OnInitialize(IEventParam eventParam)
    {
        base.OnInitialize(eventParam);
        if (eventParam is EventParam<UIQuestPopupParam> { item1: { } param }) OnSelect(GetSelectionIndex(param.kind));
    }

    public static int GetSelectionIndex(MissionKind kind) => kind switch
    {
        MissionKind.Monthly => 2,
        MissionKind.Weekly => 1,
        _ => 0,
    };
}
