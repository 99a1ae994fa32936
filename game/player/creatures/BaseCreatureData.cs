using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>A creature that is known by the key of its row.</summary>
public class BaseCreatureData(string key) : BaseData(key)
{
    [JsonIgnore] public TableCreatureData TableCreatureData => Table.Creature.GetData(Key);
    [JsonIgnore] public TableRarityData TableRarityData => Table.Rarity.GetData(Rarity);
    [JsonIgnore] public Rarity Rarity => TableCreatureData.rarity;
    [JsonIgnore] public TribeType Tribe => TableCreatureData.tribe;
}
