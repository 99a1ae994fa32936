using KOL.Vantor.Table;

/// <summary>Ascensions change a creature's form and unlock its passive skills, as far as the rank allows.</summary>
public class AscendData : GrowthData<TableCreatureAscendData>
{
    public override TableCreatureAscendData Data => Table.CreatureAscend.GetData(Level);

    public override int GetMinLevel() => 0;

    public override int GetMaxLevel() => GrowthUtility.Ascend.GetMaxAscendLevel(CreatureData.RankUp.Level, Level);

    public override bool IsMaxLevel() => Level >= GetMaxLevel();

    public override bool CanLevelUp() => CreatureData.Rarity != Rarity.Common && !IsMaxLevel();

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        if (Data.HasSkillLevelUp(CreatureData.Rarity)) CreatureData.UnlockSkill(Data.GetSkill(CreatureData.Rarity));
    }

    /// <summary>Step by step, since each may unlock a skill.</summary>
    public override void AddLevel(int amount)
    {
        for (var i = 0; i < amount; i++) SetLevel(Level + 1);
        User.Creature.totalEvo += amount;
    }

    public bool IsMaxEvoStep() => Data.evoStep >= CreatureData.TableRarityData.maxEvoStep;

    /// <summary>What the ascension costs, with one price for each currency.</summary>
    public Price[] GetAscendPrice(int targetLevel, RoleType targetRole)
    {
        var merged = new List<Price>();
        foreach (var price in Table.CreatureAscend.GetData(targetLevel).GetPrices(targetRole, CreatureData.Rarity))
        {
            var known = merged.FindIndex(other => other.currencyKey == price.currencyKey);
            if (known < 0) merged.Add(price);
            else merged[known] = new Price(price.currencyKey, merged[known].price + price.price);
        }
        return [.. merged];
    }
}
