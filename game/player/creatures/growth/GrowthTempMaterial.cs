/// <summary>What the player has put together to feed a creature, until the growth screen spends or forgets it.</summary>
public static class GrowthTempMaterial
{
    public class GrowthMaterialData
    {
        public IGrowthScrollData data;

        /// <summary>What the creature gains by all of it.</summary>
        public int exp;
        public int count;

        /// <summary>In gold, for all of it.</summary>
        public int cost;
    }

    static readonly OrderedDictionary<string, GrowthMaterialData> materials = [];

    public static IReadOnlyDictionary<string, GrowthMaterialData> TempData => materials;

    /// <param name="adder">How much of a currency; for a creature, what it gives.</param>
    public static void AddMaterial(IGrowthScrollData data, int adder)
    {
        if (data is CreatureShortData creature) AddCreatureData(creature, adder);
        else if (data is GrowthCurrencyData currency) AddCurrency(currency, adder);
    }

    public static void AddExpMaterial(IGrowthScrollData data, int adder, int exp)
    {
        if (data is CreatureShortData creature) AddCreatureData(creature, exp);
        else if (data is GrowthCurrencyData currency) AddExpCurrency(currency, adder, exp);
    }

    /// <summary>Once: there is one of each creature.</summary>
    public static void AddCreatureData(CreatureShortData itemData, int exp) =>
        materials.TryAdd(itemData.GetKey(), new GrowthMaterialData { data = itemData, exp = exp, count = 1 });

    public static void AddCurrency(GrowthCurrencyData itemData, int adder) => Entry(itemData).count = adder;

    public static void AddExpCurrency(GrowthCurrencyData itemData, int adder, int exp)
    {
        var entry = Entry(itemData);
        (entry.count, entry.exp) = (adder, exp);
    }

    public static void SetCost(IGrowthScrollData data, int cost)
    {
        if (materials.TryGetValue(data.GetKey(), out var entry)) entry.cost = cost;
    }

    public static void RemoveMaterial(IGrowthScrollData data) => materials.Remove(data.GetKey());

    public static void Clear() => materials.Clear();

    public static float GetMaterialCount(string key) => materials.GetValueOrDefault(key)?.count ?? 0;

    public static int GetTotalCount() => materials.Values.Sum(entry => entry.count);

    static GrowthMaterialData Entry(IGrowthScrollData data)
    {
        if (!materials.TryGetValue(data.GetKey(), out var entry)) materials.Add(data.GetKey(), entry = new GrowthMaterialData { data = data });
        return entry;
    }
}
