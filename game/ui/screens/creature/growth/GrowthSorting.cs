/*
 * Decides what a growth page offers as material for the selected creature, with one class for each
 * way to grow. All of them work on the inherited list cachedDatas. Where SetData is overridden, it
 * does nothing unless the filter is dirty; otherwise the base runs first, and then creatures that
 * do not fit are taken out. AddMaterialDatas puts currencies that the player owns into the same
 * list and returns it, or returns it unchanged when no creature is selected.
 */
using KOL.Vantor.Table;

/// <summary>What makes a creature gain levels: the juice that it likes best, other juices, other creatures.</summary>
public class ScrollSortingLevelUpData(CreatureData selectData) : ScrollSortingBaseData(selectData)
{
    readonly string[] expItemKeys = [CurrencyKey.Currency_ExpDrink_000, CurrencyKey.Currency_ExpDrink_001, CurrencyKey.Currency_ExpDrink_002, CurrencyKey.Currency_ExpDrink_003];

    public override List<IGrowthScrollData> AddMaterialDatas()
    {
        if (SelectData is null) return cachedDatas;
        var added = 0;
        foreach (var key in expItemKeys)
        {
            if (User.Currency.GetValue(key) < 1) continue;
            var isFavourite = GrowthUtility.LevelUp.IsMatchExpPotion(key, SelectData.TableCreatureData.role);
            // The favourite goes to the front and the others follow in the order of the keys,
            // ahead of what was in the list. With 000, 001 and 002 owned and 001 the favourite,
            // the list begins 001, 000, 002.
            cachedDatas.Insert(isFavourite ? 0 : added, new GrowthCurrencyData(Table.Currency.GetData(key)));
            added++;
        }
        return cachedDatas;
    }
}

/// <summary>What raises a rank: creatures of the same one, and medals.</summary>
public class ScrollSortingCreatureRankUpData(CreatureData selectData) : ScrollSortingBaseData(selectData)
{
    public override void SetData(IUIFilterData filterData)
    {
        if (!filterData.IsDirty()) return;
        base.SetData(filterData);
        // An entry for which no creature is found goes too, because its missing level differs from
        // any real one.
        if (SelectData is not null) cachedDatas.RemoveAll(data => User.Creature.GetCreatureData(data.GetKey())?.RankUp.Level != SelectData.RankUp.Level);
    }

    public override List<IGrowthScrollData> AddMaterialDatas()
    {
        // At the highest rank no medals are offered.
        if (SelectData is null || SelectData.RankUp.IsMaxLevel()) return cachedDatas;
        AddRankUpCurrencyData(SelectData.RankUp.Data.currencyKey);
        AddRankUpCurrencyData(Table.CreatureRank.GetLastCurrencyData());
        return cachedDatas;
    }

    public void AddRankUpCurrencyData(string key)
    {
        if (User.Currency.GetValue(key) >= 1) cachedDatas.Add(new GrowthCurrencyData(Table.Currency.GetData(key)));
    }
}

/// <summary>What trains skills: creatures of the same kind, and books that are good enough.</summary>
public class ScrollSortingSkillUp(CreatureData selectData) : ScrollSortingBaseData(selectData)
{
    public static readonly string[] SkilItemKeys = [CurrencyKey.Currency_SkillUp_000, CurrencyKey.Currency_SkillUp_001, CurrencyKey.Currency_SkillUp_002];

    /// <summary>
    /// The player needs at least one book, and its rarity must be equal to or above the creature's.
    /// </summary>
    public static bool CanTeach(string currencyKey, CreatureData creature) =>
        User.Currency.GetValue(currencyKey) >= 1 && Table.Item.GetConvertData(currencyKey).rarity >= creature.Rarity;

    public override void SetData(IUIFilterData filterData)
    {
        if (!filterData.IsDirty()) return;
        base.SetData(filterData);
        // Key is the kind of creature, not the single one. Entries that are not creatures stay.
        if (SelectData is not null) cachedDatas.RemoveAll(data => data is CreatureShortData creature && creature.Key != SelectData.Key);
    }

    public override List<IGrowthScrollData> AddMaterialDatas()
    {
        if (SelectData is null) return cachedDatas;
        foreach (var key in SkilItemKeys)
            if (CanTeach(key, SelectData)) cachedDatas.Add(new GrowthCurrencyData(Table.Currency.GetData(key)));
        return cachedDatas;
    }
}

/// <summary>Who else could ascend.</summary>
public class ScrollSortingAscendData(CreatureData selectData) : ScrollSortingBaseData(selectData)
{
    public override void SetData(IUIFilterData filterData)
    {
        if (!filterData.IsDirty()) return;
        base.SetData(filterData);
        // Common creatures go even when nobody is selected.
        cachedDatas.RemoveAll(static data => data is CreatureShortData { Rarity: Rarity.Common });
    }
}
