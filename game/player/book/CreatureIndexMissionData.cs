using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>Something to do with one creature, level after level.</summary>
public class CreatureIndexMissionData(string key, string creatureKey, IndexMissionType type) : BaseData(key)
{
    public string CreatureKey = creatureKey;
    public IndexMissionType Type = type;
    public int Level = 1;
    /// <summary>Goes on counting from level to level.</summary>
    public int Current;
    /// <summary>The reward of the last level; those before it just lead to the next one.</summary>
    public bool IsClaimed;

    [JsonIgnore] public int Destination => TableRarityData.GetDestination(CreatureKey, Type, Level);
    [JsonIgnore] public RewardData RewardData => TableRarityData.GetRewardData(Type, Level);

    [JsonIgnore] public TableCreatureData TableCreatureData => Table.Creature.GetData(CreatureKey);
    [JsonIgnore] public TableRarityData TableRarityData => TableCreatureData.TableRarityData;
    [JsonIgnore] public TableCreatureIndexMissionData TableCreatureIndexMissionData => Table.CreatureIndexMission.GetData(Key);

    public bool IsComplete() => Current >= Destination;

    public bool IsMaxLevel() => Level >= TableRarityData.GetMaxLevel(CreatureKey, Type);

    public bool IsCleared() => IsClaimed && IsMaxLevel();

    /// <summary>Gives the reward of the level that is done. The mission goes on first: receiving saves, and a save in which it still waited would pay twice.</summary>
    /// <returns>False when there is nothing to claim.</returns>
    public bool OnClaim()
    {
        if (!IsComplete() || IsClaimed) return false;
        var rewards = RewardManager.Instance.ClearRewards().AddReward(RewardData).Unpack().Summary();
        Claim();
        rewards.Receive(RSN.CreatureIndex, "").Sync(SyncType.Immediately);
        return true;
    }

    public void Claim()
    {
        IsClaimed = IsMaxLevel();
        if (!IsClaimed) Level++;
    }
}
