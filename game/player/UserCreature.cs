using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>The creatures of the player.</summary>
public class UserCreature
{
    public string startingCreatureGuid = "";
    /// <summary>The row of the choice of the first creature, with who got the other two.</summary>
    public string startingCreatureKey;
    /// <summary>All ascensions that the player's creatures ever made.</summary>
    public int totalEvo;

    [JsonProperty] readonly Dictionary<string, CreatureData> m_CreatureDatas = [];

    [JsonIgnore] public TableStartingCreatureData TableStartingCreatureData =>
        startingCreatureKey is null ? null : Table.StartingCreature.GetData(startingCreatureKey);

    public int GetOwnCreatureCount() => m_CreatureDatas.Count;

    public bool HasCreature(string guid) => GetCreatureData(guid) is not null;

    /// <summary>Null for a creature that the player doesn't own.</summary>
    public CreatureData GetCreatureData(string guid) => guid is null ? null : m_CreatureDatas.GetValueOrDefault(guid);

    public CreatureData GetStartingCreatureData() => GetCreatureData(startingCreatureGuid);

    /// <summary>The first one is the starting creature.</summary>
    public CreatureData Add(string key)
    {
        var added = new CreatureData(key);
        if (GetOwnCreatureCount() == 0)
        {
            startingCreatureKey = Table.StartingCreature.GetDataByCreatureKey(key)?.Key;
            startingCreatureGuid = added.Guid;
        }
        added.Start();
        m_CreatureDatas.Add(added.Guid, added);
        return added;
    }

    public void Remove(string guid) => m_CreatureDatas.Remove(guid);

    /// <summary>Nobody plays without a creature.</summary>
    public void TrySetDefault()
    {
        if (GetOwnCreatureCount() == 0) Add(CreatureKey.Creature_10002);
    }

    /// <summary>The guid of the first creature whose level can rise, or an empty text.</summary>
    public string FindCreatureLevelUpKey() => First(creature => creature.Level.CanLevelUp())?.Guid ?? "";

    public string FindCreatureEvoUpKey() => First(creature => creature.Ascend.CanLevelUp())?.Guid ?? "";

    /// <summary>The row of the first creature that can ascend, or an empty text.</summary>
    public string GetEvoCreature() => First(creature => creature.Ascend.CanLevelUp())?.Key ?? "";

    public string GetLimitBreakCreature() => First(creature => creature.RankUp.CanLevelUpWithMaxLevel())?.Key ?? "";

    CreatureData First(Func<CreatureData, bool> condition) => m_CreatureDatas.Values.FirstOrDefault(condition);
}
