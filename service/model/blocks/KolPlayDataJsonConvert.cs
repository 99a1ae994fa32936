namespace KOL.Base;

/// <summary>Play data as blocks, one for each category: the groups, and "default" for what stands in none.</summary>
public static class KolPlayDataJsonConvert
{
    /// <param name="categoryIds">The categories that are wanted, null for all.</param>
    public static Dictionary<string, string> Serialize<T>(T data, KolInventory inventory, ICollection<string> categoryIds) where T : KolUserGameData =>
        new KolPlayDataJsonConverter(inventory).Serialize(data, categoryIds);

    /// <summary>Changes only what the categories hold.</summary>
    public static T Deserialize<T>(T originData, KolInventory inventory, Dictionary<string, string> deserialDic) where T : KolUserGameData =>
        (T)new KolPlayDataJsonConverter(inventory).Deserialize(originData?.GetType() ?? typeof(T), originData, deserialDic);
}
