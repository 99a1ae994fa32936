/*
 * Checks that the intermediate missions stay shut until the milestone of the beginners is claimed,
 * even when the popup is asked to open on them.
 */
using KOL.Vantor.Table;

namespace Tests;

public class UIMissionPopupTests : LobbyWidgetTests
{
    [Fact]
    public void TheSecondLineOpensBehindTheFirst()
    {
        // Finished quests would normally light the tab, which shows that the lock also holds back
        // the dot.
        foreach (var quest in User.Quest.GetQuestDatas(MissionKind.Intermediate)) quest.SetClear();
        var popup = Popups.OpenPopup<UIMissionPopup>(new UIMissionPopupParam(MissionKind.Intermediate));
        var tab = popup.selector.uiNavBinders[1].selector;
        tab.OnPointerDown(default);
        Assert.Equal((0, false, Localize.Get(LocalizeKey.Localize_Mission_StartersFirst)), (popup.selector.Selection, tab.notification.Active, Toasts));

        User.Quest.SetQuestClaimed(User.Quest.GetQuestContainer(MissionKind.Beginner).MilestoneQuest);
        // The event alone moves the popup to the second tab; nobody presses it again.
        EventManager.Send(EventName.Quest.Refresh, true);
        Assert.Equal((1, true), (popup.selector.Selection, tab.notification.Active));
    }
}
