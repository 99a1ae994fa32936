/*
 * Chooses the class of a reward by its item's type. Create gets the row from RequireItem, maps its
 * type with ToRewardType and builds the matching class, whose base constructor checks the key with
 * RequireItem once more.
 */
using KOL.Vantor.Table;

public static class RewardDataFactory
{
    /// <summary>A reward of the kind that the item asks for. Without a key it is the empty one.</summary>
    public static RewardData Create(string key, int amount)
    {
        if (string.IsNullOrEmpty(key)) return new StaticRewardData();
        return ToRewardType(RequireItem(key).type) switch
        {
            RewardType.Group => new GroupRewardData(key, amount),
            RewardType.ArtifactBox => new ArtifactBoxRewardData(key, amount),
            RewardType.Artifact => new ArtifactRewardData(key, amount),
            _ => new StaticRewardData(key, amount),
        };
    }

    /// <summary>
    /// An item type without an arm here becomes Static, so a new kind of reward needs one here and
    /// one in Create.
    /// </summary>
    public static RewardType ToRewardType(ItemType itemType) => itemType switch
    {
        ItemType.ItemGroup => RewardType.Group,
        ItemType.ArtifactBox => RewardType.ArtifactBox,
        ItemType.Artifact => RewardType.Artifact,
        _ => RewardType.Static,
    };

    internal static TableItemData RequireItem(string key) =>
        Table.Item.GetData(key) ?? throw new ArgumentException($"TableItemData {key} is not exist.");
}
