/*
 * Clears, advances, rewinds or resets quests and missions. ClearMission and ClearQuest look for a
 * typed key, while the two public commands share Resolve, which picks the next open quest of a
 * kind by itself. The commands change the quest first and refresh popups or send the event
 * afterwards, so that listeners see the new state.
 */
namespace Devtools;

public partial class CheatSystem
{
    /// <summary>Enough for any mission.</summary>
    const int Resolved = 99;

    static readonly MissionKind[] periodic = [MissionKind.Daily, MissionKind.Weekly, MissionKind.Monthly];

    void ClearMission(string arg)
    {
        var key = ToString(arg, 0);
        // Searches daily, weekly, then monthly and clears the first match only. An unknown key
        // changes no quest.
        periodic.SelectMany(User.Quest.GetQuestDatas).FirstOrDefault(quest => quest.Key == key)?.SetClear();
        UIPopupManager.Instance.Refresh();
    }

    void ClearQuest(string arg)
    {
        var key = ToString(arg, 0);
        foreach (var quest in User.Quest.GetAllQuestDatas())
            if (quest.Key == key) quest.SetClear();
    }

    void MissionRewind()
    {
        if (User.Quest.GetCurProgressingMissionData() is { } mission) mission.Current = 0;
        EventManager.Send(EventName.Quest.Refresh);
    }

    void MissionReset()
    {
        User.Quest.GetCurrentMissionContainer()?.Import(User.Quest.GetCurProgressingMissionKind());
        EventManager.Send(EventName.Quest.Refresh);
    }

    public static void ResolveBeginner() => Resolve(MissionKind.Beginner);
    public static void ResolveIntermediate() => Resolve(MissionKind.Intermediate);

    static void Resolve(MissionKind kind)
    {
        // Passes over index 0 and whatever is cleared or claimed, so the next call moves on to the
        // following quest once this one is cleared.
        var next = User.Quest.GetQuestDatas(kind).FirstOrDefault(static quest => quest.TableQuestData.index != 0 && !quest.IsClearAndNotClaimed() && !quest.IsClaimed());
        if (next is not null) next.Current += Resolved;
        UIPopupManager.Instance.Refresh();
        EventManager.Send(EventName.Quest.Refresh);
    }
}
