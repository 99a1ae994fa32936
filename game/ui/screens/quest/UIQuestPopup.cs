/// <summary>What there is to do today, this week and this month.</summary>
public class UIQuestPopup : UIQuestPopupBase<UIQuestPopupParam, UIQeustNavSwitch, UIQeustNavSwitch.State>
{
    protected override string FirstTime => LOG.FIRST.OPEN_QUEST;

    /// <summary>
    /// The tabs stand in the order of UIQeustNavSwitch.State, and GetSelectionIndex counts on it:
    /// when a tab moves here, both have to follow. Each page gets its missionKind at once, since
    /// its own Layout reads it.
    /// </summary>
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

public class UIQeustNavSwitch : UIQuestKindNavSwitch<UIQeustNavSwitch.State>
{
    public enum State
    {
        Daily = 0,
        Weekly = 1,
        Monthly = 2,
    }

    /// <summary>
    /// Turns a kind into the position of its tab; a kind that has no tab here opens the first one.
    /// </summary>
    public override int GetSelectionIndex(MissionKind kind) => kind switch
    {
        MissionKind.Monthly => 2,
        MissionKind.Weekly => 1,
        _ => 0,
    };
}
