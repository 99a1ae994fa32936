using KOL.Vantor.Table;

/// <summary>The creatures of the player.</summary>
public class UserCreature
{
    readonly List<CreatureData> creatures = [];

    public string startingCreatureGuid = "";

    /// <summary>The choice of the first creature, with who got the other two.</summary>
    public TableStartingCreatureData TableStartingCreatureData { get; set; }

    public int GetOwnCreatureCount() => creatures.Count;

    public CreatureData GetStartingCreatureData() => creatures.Find(creature => creature.Guid == startingCreatureGuid);

    /// <summary>The first one is the starting creature.</summary>
    public CreatureData Add(string key)
    {
        var added = new CreatureData { Key = key };
        if (creatures.Count == 0) startingCreatureGuid = added.Guid;
        creatures.Add(added);
        return added;
    }

    /// <summary>Nobody plays without a creature.</summary>
    public void TrySetDefault()
    {
        if (creatures.Count == 0) Add("Creature_10002");
    }

    // Creatures don't grow yet.
    public string FindCreatureLevelUpKey() => "";
    public string FindCreatureEvoUpKey() => "";
    public string GetEvoCreature() => "";
    public string GetLimitBreakCreature() => "";
}
