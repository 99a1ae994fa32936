/*
 * Checks how a quest row gathers its numbered reward and condition fields into lists. Places
 * without a reward key or condition type are skipped, and the rest keep their order.
 */
using KOL.Vantor.Table;

namespace Tests;

public class QuestTableTests
{
    [Fact]
    public void EmptyPlacesForRewardsAndConditionsAreLeftOut()
    {
        var quest = new TableQuestData
        {
            rewardItemKey_1 = "Item_Gold",
            rewardAmount_1 = 5,
            rewardItemKey_2 = "",
            rewardAmount_2 = 9,
            rewardItemKey_3 = "Item_Gem",
            rewardAmount_3 = 1,
            conditionType_1 = TaskConditionType.CreatureRank,
            conditionValue_1 = "2",
            conditionType_3 = TaskConditionType.CreatureEquipCount,
            conditionValue_3 = "3",
            conditionType_4 = TaskConditionType.CreatureEquipCount,
            conditionValue_4 = "5",
        };
        // Has to follow the assignments, since an earlier call would find the places empty.
        quest.OnCreate();
        // The second place has an amount of 9 but no key, so it is dropped.
        Assert.Equal(["Item_Gold 5", "Item_Gem 1"], quest.RewardDatas.Select(reward => $"{reward.Key} {reward.Amount}"));
        Assert.Equal(["2", "3", "5"], quest.ConditionInfos.Select(condition => condition.Value));
        // Two conditions ask for equipment, 3 and 5, and the first one counts. None asks for a
        // set, which gives 1.
        Assert.Equal((3, 1), (quest.GetRequireEquipCount(), quest.GetRequireSetEquipCount()));
    }
}
