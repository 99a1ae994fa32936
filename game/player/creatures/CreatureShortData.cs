/*
 * Holds the key, guid and levels that a list needs for a creature, either taken from an owned one
 * by Convert or, for a mere row, with 1 for each level.
 */
using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>As much of a creature as lists show. Without a guid it is one that nobody owns.</summary>
public class CreatureShortData(string key, string guid, int level, int ascendLevel, int rankLevel) : BaseCreatureData(key), IGrowthScrollData
{
    public CreatureShortData(string key) : this(key, "", 1, 1, 1) { }

    [JsonIgnore] public string Guid { get; set; } = guid;
    [JsonIgnore] public int Level { get; set; } = level;
    [JsonIgnore] public int AscendLevel { get; set; } = ascendLevel;
    [JsonIgnore] public int RankLevel { get; set; } = rankLevel;

    [JsonIgnore] public TableCreatureEvoData TableCreatureEvoData => Table.CreatureEvo.GetDataByAscend(Key, AscendLevel);

    /// <summary>
    /// Copies the numbers as they are now: when the creature grows later, the copy keeps the old
    /// ones.
    /// </summary>
    public static CreatureShortData Convert(CreatureData creature) =>
        new(creature.Key, creature.Guid, creature.Level.Level, creature.Ascend.Level, creature.RankUp.Level);

    public static CreatureShortData Convert(TableCreatureData row) => new(row.Key);

    public virtual string GetKey() => Guid;

    public bool IsOwned() => User.Creature.HasCreature(Guid);
}
