/*
 * Pairs each creature of the book with each mission and compares the levels of that mission with
 * the rewards that RewardsOf counts in the creature's rarity. A complaint therefore lands on the
 * rarity's row, and names mission and creature.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>Each level of a mission of the collection book has its reward, whichever creature it is about.</summary>
sealed class MissionsOfTheBookPay : ContentRule
{
    protected override void Check()
    {
        foreach (var creature in Table.Creature.GetIndexDatas())
            foreach (var mission in Table.CreatureIndexMission.Values)
            {
                var rarity = creature.TableRarityData;
                var levels = rarity.GetMaxLevel(creature.Key, mission.type);
                Require(RewardsOf(rarity, mission.type) >= levels, rarity, "rarity", $"the mission {mission.type} of {creature.Key} has {levels} levels, and not all have rewards and amounts");
            }
    }

    /// <summary>
    /// The shorter list counts, as a reward is no use without its amount: three rewards with two
    /// amounts pay for two levels.
    /// </summary>
    static int RewardsOf(TableRarityData rarity, IndexMissionType mission) => mission switch
    {
        IndexMissionType.Get => Math.Min(rarity.getRewards.Count, rarity.getRewardAmounts.Count),
        IndexMissionType.Capture => Math.Min(rarity.captureRewards.Count, rarity.captureRewardAmounts.Count),
        _ => Math.Min(rarity.evolutionRewards.Count, rarity.evolutionRewardAmounts.Count),
    };
}
