namespace Tests;

public class UIMissionPopupTests : PlayerTests
{
    [Fact]
    public void TheSecondLineOpensBehindTheFirst()
    {
        foreach (var quest in User.Quest.GetQuestDatas(MissionKind.Intermediate)) quest.SetClear();
        var popup = Popups.OpenPopup<UIMissionPopup>(new UIMissionPopupParam(MissionKind.Intermediate));
        var tab = popup.selector.uiNavBinders[1].selector;
        tab.OnPointerDown(default);
        Assert.Equal((0, false), (popup.selector.Selection, tab.notification.Active));

        User.Quest.SetQuestClaimed(User.Quest.GetQuestContainer(MissionKind.Beginner).MilestoneQuest);
        EventManager.Send(EventName.Quest.Refresh, true);
        Assert.Equal((1, true), (popup.selector.Selection, tab.notification.Active));
    }
}
