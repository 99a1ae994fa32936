using KOL.Vantor.Table;

/// <summary>What the chosen materials would do to a creature, before anything is paid. Making one forgets what was chosen before.</summary>
public class CreatureLevelSimulator
{
    public readonly CreatureData creatureData;
    public int remainExp;
    public int addLevel;

    public CreatureLevelSimulator(CreatureData creatureData)
    {
        GrowthTempMaterial.Clear();
        this.creatureData = creatureData;
    }

    public int Level => creatureData.Level.Level + addLevel;

    public void LevelUp()
    {
        if (creatureData is null) return;
        var level = creatureData.Level.Level;
        var total = GetTotalExp() + (int)creatureData.Level.Exp;
        (var reached, remainExp) = GrowthUtility.LevelUp.Climb(creatureData, level, total);
        addLevel = reached - level;
    }

    public int GetTotalExp() => GrowthTempMaterial.TempData.Values.Sum(static material => material.exp);

    /// <summary>So many units are of use, and there.</summary>
    /// <param name="totalExp">What the creature gets already, with what it has.</param>
    public int GetMaxAmount(string currencyKey, int perExp, int totalExp)
    {
        var need = 0;
        // As the creature will climb: the sum for many levels is rounded in another way.
        for (var level = creatureData.Level.Level; !GrowthUtility.LevelUp.IsMaxLevel(creatureData, level); level++) need += GrowthUtility.LevelUp.GetNeedExp(creatureData, level);
        var units = (int)Math.Ceiling((need - totalExp) / (double)perExp);
        return Math.Min(units, (int)User.Currency.GetValue(currencyKey));
    }

    public Price GetTotalCost() => new(CurrencyKey.Currency_Gold, GrowthTempMaterial.TempData.Values.Sum(static material => material.cost));

    public bool IsMaxLevel() => GrowthUtility.LevelUp.IsMaxLevel(creatureData, Level);
}
