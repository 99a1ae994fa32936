namespace qo;

public static class Util
{
    /// <summary>The key of the block that items of the class stand in.</summary>
    public static string GetCategory(Type dataType) => KolInventory.FamilyOf(dataType) switch
    {
        ItemFamily.Cash or ItemFamily.Consumable => KolItemKeyType.consumable.GetKey(),
        ItemFamily.Resource => KolItemKeyType.resource.GetKey(),
        _ => KolItemTypeHelper.GetNameByType(dataType),
    };
}
