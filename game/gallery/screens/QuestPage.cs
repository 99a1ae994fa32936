/*
 * Shows the quest popup and the mission popup with quests in different states.
 */
namespace Gallery;

public class QuestPage : PopupPage<UIQuestPopup>
{
    protected override void Prepare()
    {
        var quests = User.Quest.GetQuestDatas(MissionKind.Daily).ToList();
        // The second quest is finished, the third under way and the fourth claimed, so at least
        // four daily quests are needed. The first is left as it was.
        quests[1].SetClear();
        quests[2].Current = 2;
        quests[3].SetClear();
        quests[3].OnClaim();
    }
}

public class MissionPage : PopupPage<UIMissionPopup>
{
    protected override void Prepare() => User.Quest.GetQuestDatas(MissionKind.Beginner).First(quest => quest.TableQuestData.index == 1).SetClear();
}
