using System.Globalization;

namespace KOL.Vantor.Table;

public partial class TableQuest
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(QuestCol.kind);

    /// <summary>A group of kinds, such as Quest, has no rows of its own.</summary>
    public List<TableQuestData> GetDatas(MissionKind type) => GetIndexingList(type);

    /// <summary>The tier of the last row; 0 for a kind without rows.</summary>
    public int GetMaxTier(MissionKind kind) => GetDatas(kind)?.LastOrDefault()?.tier ?? 0;

    /// <summary>The reward for a whole tier.</summary>
    public TableQuestData GetMilestoneQuestData(MissionKind kind, int tier) => GetDatas(kind)?.Find(quest => quest.tier == tier && quest.index == 0);
}

public partial class TableQuestData
{
    public enum Alias
    {
        Rewards = 0,
        Conditions = 1,
    }

    /// <summary>Shared by all: whoever grants or opens them works on copies.</summary>
    public IReadOnlyList<RewardData> RewardDatas => Cache.Get<List<RewardData>, Alias>(Alias.Rewards);

    public IReadOnlyList<TaskConditionInfo> ConditionInfos => Cache.Get<List<TaskConditionInfo>, Alias>(Alias.Conditions);

    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder)
    {
        cacheBuilder.Set(Alias.Rewards, RewardUtil.CreateRewards(
            [rewardItemKey_1, rewardItemKey_2, rewardItemKey_3], [rewardAmount_1, rewardAmount_2, rewardAmount_3], Key));
        cacheBuilder.Set(Alias.Conditions, TaskConditionInfo.Collect(
            new(conditionType_1, conditionOperatorType_1, conditionValue_1),
            new(conditionType_2, conditionOperatorType_2, conditionValue_2),
            new(conditionType_3, conditionOperatorType_3, conditionValue_3),
            new(conditionType_4, conditionOperatorType_4, conditionValue_4)));
    }

    /// <summary>How many artifacts a creature has to wear to count.</summary>
    public int GetRequireEquipCount() => GetRequirement(TaskConditionType.CreatureEquipCount);

    /// <summary>And how many whole sets.</summary>
    public int GetRequireSetEquipCount() => GetRequirement(TaskConditionType.CreatureSetEquipCount);

    int GetRequirement(TaskConditionType type)
    {
        foreach (var condition in ConditionInfos)
            if (condition.Type == type) return int.Parse(condition.Value, CultureInfo.InvariantCulture);
        return 1;
    }
}
