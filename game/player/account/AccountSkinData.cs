using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>A costume that the player owns.</summary>
public class AccountSkinData(string key) : BaseData(key)
{
    [JsonIgnore] public TableTamerCostumeData Data => Table.TamerCostume.GetData(Key);
}
