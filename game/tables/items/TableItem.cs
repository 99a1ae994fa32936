/*
 * Finds items by what they stand for and gives an item its name and icon. An item holds neither
 * itself: its type picks another table and its typeKey the row there. A new item type therefore
 * needs an arm in both switches, or looking it up ends in the exception of NoLook.
 */
namespace KOL.Vantor.Table;

public partial class TableItem
{
    /// <summary>
    /// GetConvertData searches by typeKey and so relies on this index.
    /// </summary>
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(ItemCol.typeKey);

    /// <summary>The item that stands for a currency, a creature and so on. Null when there is none.</summary>
    public string Convert(string typeKey) => GetConvertData(typeKey)?.Key;

    public TableItemData GetConvertData(string typeKey) => GetIndexingData(typeKey);
}

public partial class TableItemData
{
    /// <summary>In the player's language.</summary>
    public string FindName() => Localize.Get(type switch
    {
        ItemType.Currency => Table.Currency.GetData(typeKey).name,
        ItemType.TamerSkin => Table.TamerCostume.GetData(typeKey).name,
        ItemType.Creature => FirstForm.name,
        ItemType.ItemGroup => Table.ItemGroup.GetData(typeKey).name,
        ItemType.ArtifactBox => Table.ArtifactBox.GetData(typeKey).name,
        ItemType.AbstractReward => Table.AbstractReward.GetData(typeKey).name,
        ItemType.Boost => Table.BoostItem.GetData(typeKey).name,
        _ => throw NoLook(),
    });

    /// <summary>The name of the picture.</summary>
    public string FindIcon() => type switch
    {
        ItemType.Currency => Table.Currency.GetData(typeKey).icon,
        ItemType.TamerSkin => Table.TamerCostume.GetData(typeKey).icon,
        ItemType.Creature => FirstForm.icon,
        ItemType.ItemGroup => Table.ItemGroup.GetData(typeKey).icon,
        ItemType.ArtifactBox => Table.ArtifactBox.GetData(typeKey).icon,
        ItemType.AbstractReward => Table.AbstractReward.GetData(typeKey).icon,
        ItemType.Boost => Table.BoostItem.GetData(typeKey).icon,
        _ => throw NoLook(),
    };

    /// <summary>
    /// A creature has a row for each ascend; the one for ascend 1 lends the item its name and icon.
    /// </summary>
    TableCreatureEvoData FirstForm => Table.CreatureEvo.GetDataByAscend(typeKey, 1);

    /// <summary>
    /// Only builds the exception; the switch arms throw it, which lets them stand where a value is
    /// expected.
    /// </summary>
    ArgumentException NoLook() => new($"{Key} is an item of the type {type}, which has neither name nor icon.");
}
