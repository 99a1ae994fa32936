/*
 * Works out the goals, rewards and number of levels of the collection book's missions. Get and
 * Capture read them from the rarity's lists, while Evolution counts the creature's forms.
 */
namespace KOL.Vantor.Table;

// What the collection book asks for a creature of the rarity, and gives. Levels count from 1.
public partial class TableRarityData
{
    public RewardData GetRewardData(IndexMissionType type, int level)
    {
        var (rewards, amounts) = type switch
        {
            IndexMissionType.Get => (getRewards, getRewardAmounts),
            IndexMissionType.Capture => (captureRewards, captureRewardAmounts),
            IndexMissionType.Evolution => (evolutionRewards, evolutionRewardAmounts),
            _ => throw NoMission(type),
        };
        // Rewards and amounts are parallel lists: level 1 reads place 0 of both, and a level
        // beyond either list throws.
        return RewardData.Create(rewards[level - 1], amounts[level - 1]);
    }

    /// <summary>
    /// Evolution asks for one form more than the level, capped at the forms there are: with 3
    /// forms, level 1 asks for 2, and level 2 for 3.
    /// </summary>
    public int GetDestination(string creatureKey, IndexMissionType type, int level) => type switch
    {
        IndexMissionType.Get => getDestinations[level - 1],
        IndexMissionType.Capture => captureDestinations[level - 1],
        IndexMissionType.Evolution => Math.Min(FormsOf(creatureKey), level + 1),
        _ => throw NoMission(type),
    };

    /// <summary>The first form is there from the start.</summary>
    public int GetMaxLevel(string creatureKey, IndexMissionType type) => type switch
    {
        IndexMissionType.Get => getDestinations.Count,
        IndexMissionType.Capture => captureDestinations.Count,
        IndexMissionType.Evolution => FormsOf(creatureKey) - 1,
        _ => throw NoMission(type),
    };

    /// <summary>
    /// A creature needs rows in the evolution table, as a null list throws here.
    /// </summary>
    static int FormsOf(string creatureKey) => Table.CreatureEvo.GetDatas(creatureKey).Count;

    static ArgumentOutOfRangeException NoMission(IndexMissionType type) => new(nameof(type), type, "The book has no such mission.");
}
