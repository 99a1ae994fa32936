/*
 * Turns the player's creature index into the filtered, ordered list behind the book's grid.
 * GetData rebuilds it only while the filter is dirty: it takes all pages, drops the unwanted,
 * sorts the rest and clears the flag; otherwise it returns the cached list. The flag has to be
 * cleared last, since SetFilterCreatureType checks it again.
 */
using KOL.Vantor.Table;

/// <summary>The pages of the collection book, whether the player had the creature or not.</summary>
public class ScrollSortingIndexData : ScrollSortingBase<CreatureIndexData>
{
    public override List<CreatureIndexData> GetData(IUIFilterData filterData)
    {
        if (!filterData.IsDirty()) return cachedDatas;
        var filter = (UICreatureFilterData)filterData;
        SetData(filter);
        SetFilterCreatureType(filter);
        SortingData(filter);
        filter.SetDirty(false);
        return cachedDatas;
    }

    /// <summary>
    /// Makes a new list, so that sorting doesn't disturb the order of User.CreatureIndex.Datas.
    /// </summary>
    public override void SetData(IUIFilterData filterData) => cachedDatas = [.. User.CreatureIndex.Datas];

    public void SetFilterCreatureType(UICreatureFilterData filterData)
    {
        // IsWanted reads its two masks with different offsets: a rarity of value 3 needs bit 1 <<
        // 2 = 4 in filter.rank, but 1 << 3 = 8 in filter.rarity. A mask of 0 lets every page
        // through.
        if (filterData.IsDirty()) cachedDatas = cachedDatas.FindAll(page => IsWanted(page.TableCreatureData, filterData));
    }

    public void SortingData(UICreatureFilterData filterData)
    {
        var type = (CreatureSortingType)filterData.sortingType;
        cachedDatas.Sort((a, b) =>
        {
            var (first, second) = (a.TableCreatureData, b.TableCreatureData);
            // Comparing second with first puts the highest value on top.
            var order = type switch
            {
                CreatureSortingType.Level or CreatureSortingType.Rarity => second.rarity.CompareTo(first.rarity),
                CreatureSortingType.Tribe => second.tribe.CompareTo(first.tribe),
                _ => 0,
            };
            // Ties and the other sorting types go by ascending indexNo. List.Sort isn't stable, so
            // without this equal pages could change places.
            return order != 0 ? order : first.indexNo.CompareTo(second.indexNo);
        });
    }

    /// <summary>Pages have no rank: the rarity stands in for it.</summary>
    static bool IsWanted(TableCreatureData row, UICreatureFilterData filter) =>
        (filter.rank == 0 || (filter.rank & 1 << ((int)row.rarity - 1)) != 0)
        && (filter.rarity == 0 || (filter.rarity & 1 << (int)row.rarity) != 0)
        && filter.HasAnyRoleType(row.role)
        && filter.HasAnyTribeType(row.tribeRule)
        && (filter.skillEffect.Count == 0 || filter.skillEffect.IsSubsetOf(TableClient.Client(row).skillEffectVfxKeys));
}
