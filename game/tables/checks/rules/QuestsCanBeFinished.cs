/*
 * Groups the quests by kind and tier for CheckTier, which looks at their numbering and at the
 * quest with index 0 that rewards the whole tier. CheckQuest then looks at each quest alone: its
 * goal, how it counts, its rewards and its text.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>The quests of a tier follow each other, and the reward for the whole tier waits for all of them.</summary>
sealed class QuestsCanBeFinished : ContentRule
{
    // Progress of these is read from what the player owns. The others only count what happens.
    static readonly HashSet<TaskType> owned =
    [
        TaskType.CreatureAscend, TaskType.CreatureStat, TaskType.CreatureLvUp, TaskType.CreatureRankUp, TaskType.CreatureSkillLvUp,
        TaskType.ArtifactEquip, TaskType.CreatureEquip, TaskType.CreatureSetEquip, TaskType.ArtifactSetEquip, TaskType.FieldClear,
    ];

    protected override void Check()
    {
        foreach (var tier in Table.Quest.Values.GroupBy(quest => (quest.kind, quest.tier))) CheckTier([.. tier]);
        foreach (var quest in Table.Quest.Values) CheckQuest(quest);
    }

    void CheckTier(List<TableQuestData> quests)
    {
        var steps = quests.Where(quest => quest.index > 0).Select(quest => quest.index).Order().ToList();
        // Sorted steps 1, 2, 4 fail against 1, 2, 3, and so do 1, 1, 2. No steps at all pass here,
        // but then the quest with index 0 would need the destination 0, which CheckQuest refuses.
        Require(steps.SequenceEqual(Enumerable.Range(1, steps.Count)), quests[0], "index", "the steps of a tier are numbered from 1 without gaps");

        var all = quests.Find(quest => quest.index == 0);
        Require(all is not null, quests[0], "index", "one quest of the tier needs the index 0: the reward for all others");
        if (all is null) return;
        Require(all.taskType == TaskType.QuestClear && all.destination == steps.Count, all, "destination", $"it waits for the other {steps.Count} quests of its tier");
        // The pattern allows exactly one condition, of the type MissionKind, whose value is the
        // name of the tier's kind.
        Require(all.ConditionInfos is [{ Type: TaskConditionType.MissionKind } kind] && kind.Value == all.kind.ToString(), all, "conditionValue_1", $"only quests of the kind {all.kind} count");
    }

    void CheckQuest(TableQuestData quest)
    {
        Require(quest.destination > 0, quest, "destination", "it would be finished before it begins");
        // Any counting but Incremental reads a state, so its task has to be in owned.
        Require(quest.countingType == CountingType.Incremental || owned.Contains(quest.taskType), quest, "countingType", $"{quest.taskType} can't be read from what the player owns");
        Require(quest.RewardDatas.Count > 0, quest, "rewardItemKey_1", "nobody works for nothing");
        // A goal of 1 needn't appear in the text, and a text without a row has no number to
        // compare.
        if (quest.destination == 1 || Table.Localize.Get(quest.desc) is not { } text) return;
        var number = quest.destination.ToString();
        Require(text.en.Contains(number) && text.kr.Contains(number), quest, "destination", $"{quest.desc} speaks of another number than {number}");
    }
}
