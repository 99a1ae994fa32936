/*
 * Follows the mission panel of the lobby through progress, completion and a change of language.
 * The constructor shows and initializes the panel, and Shown gathers its text and two markers so
 * that a state can be compared at once. Data is changed first, then an event is sent, and the
 * panel has to answer it.
 */
namespace Tests;

public class UIMissionTests : LobbyWidgetTests
{
    readonly UIMission panel;

    public UIMissionTests()
    {
        panel = Show(new UIMission { popupName = "UIMissionPopup" });
        panel.Initialize();
    }

    public override void Dispose()
    {
        // The panel is released while the world that the base class tears down still exists.
        panel.Release();
        base.Dispose();
    }

    (string, bool, bool) Shown => (panel.textProgress.text, panel.goComplete.Active, panel.goAllMissionCompleted.Active);

    [Fact]
    public void ItFollowsTheMissions()
    {
        Assert.Equal(("0/1", false, false), Shown);
        User.Quest.GetCurProgressingMissionData().SetClear();
        EventManager.Send(EventName.Quest.Refresh);
        Assert.Equal(("1/1", true, false), Shown);

        // Both kinds must be claimed before the panel may say that all is done; the marker for a
        // single mission then gives way.
        foreach (var kind in new[] { MissionKind.Beginner, MissionKind.Intermediate })
            foreach (var quest in User.Quest.GetQuestDatas(kind)) User.Quest.SetQuestClaimed(quest);
        EventManager.Send(EventName.Quest.Refresh);
        Assert.Equal(("1/1", false, true), Shown);
    }

    [Fact]
    public void ItSpeaksTheLanguageOfThePlayer()
    {
        var english = panel.textDesc.text;
        Localize.Language = SystemLanguage.Korean;
        GameEvent.LocalizeChange(SystemLanguage.Korean);
        Assert.NotEqual(english, panel.textDesc.text);
        Localize.Language = SystemLanguage.English;
    }
}
