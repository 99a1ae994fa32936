/*
 * Checks the stages of a field: the enemies they line up, the stage that follows, the limits of
 * the level and the rewards. Formations and rewards use rows made here, while the order of stages
 * is read from the game's table.
 */
using KOL.Vantor.Table;

namespace Tests;

public class FieldStageTests
{
    [Fact]
    public void EmptyPlacesStayEmpty()
    {
        var stage = new TableFieldStageData { campaignLevel = 7, statKey = "EnemyStatCampaign_002", creatures = ["Creature_10032", "", "Creature_10033"] };
        var formation = stage.CreateFormationData();

        // The empty key at index 1 makes no unit, and the unit after it keeps index 2 instead of
        // moving up.
        Assert.Equal([(0, "Creature_10032"), (2, "Creature_10033")], formation.GetSlots().Select(slot => (slot.slotIndex, slot.unitInfo.key)));
        Assert.Equal(("7", false), (formation.Key, formation.ShowSlot));
        // Two units from a new call and two in the formation have four different guids, so units
        // are made afresh and not shared.
        Assert.Equal(4, stage.CreateSlotInfos().Concat(formation.GetSlots()).Select(slot => slot.unitInfo.guid).Distinct().Count());
    }

    /// <summary>The picnic hill has three stages.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void StagesFollowEachOther(int level, bool last)
    {
        var stage = Table.FieldStage.GetData(2, level);
        Assert.Equal(last, stage.IsLastStage());
        // The next stage is the very row of the table, and after the last one there is null.
        Assert.Same(last ? null : Table.FieldStage.GetData(2, level + 1), stage.GetNextDungeonData());
    }

    /// <summary>
    /// Levels count from 1, so 0 is outside just as 4 is in a field of three stages. A field that
    /// doesn't exist has no level at all.
    /// </summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(2, 4)]
    [InlineData(99, 1)]
    public void ThereIsNoOtherStage(int field, int level) => Assert.True(Table.FieldStage.IsOutOfRange(field, level));

    /// <summary>
    /// The whole list is repeated for each attempt and not added up: two attempts give four
    /// entries. A victory with zero attempts gives none.
    /// </summary>
    [Theory]
    [InlineData(true, 2, "Item_Gold 5,Item_Gem 1,Item_Gold 5,Item_Gem 1")]
    [InlineData(true, 0, "")]
    [InlineData(false, 1, "")]
    public void OnlyWinnersAreRewarded(bool isVictory, int attempt, string expected)
    {
        var stage = new TableFieldStageData { rewardItems = ["Item_Gold", "Item_Gem"], rewardCounts = [5, 1] };
        Assert.Equal(expected, string.Join(",", stage.GetRewardDatas(isVictory, attempt).Select(reward => $"{reward.Key} {reward.Amount}")));
    }
}
