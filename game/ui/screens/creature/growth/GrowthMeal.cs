/// <summary>Takes from the player what was chosen to be fed.</summary>
static class GrowthMeal
{
    /// <summary>Currencies were paid with the price.</summary>
    public static void RemoveCreatures()
    {
        foreach (var material in GrowthTempMaterial.TempData.Values)
            if (material.data is CreatureShortData creature) CreatureUtility.RemoveCreature(creature.GetKey());
    }

    public static void RemoveAll()
    {
        RemoveCreatures();
        foreach (var (key, material) in GrowthTempMaterial.TempData)
            if (material.data is GrowthCurrencyData) User.Currency.SubValue(key, material.count);
        GrowthTempMaterial.Clear();
    }
}
