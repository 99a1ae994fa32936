/// <summary>The player's creatures as a list shows them. What else can be fed joins in derived classes.</summary>
public class ScrollSortingBaseData : ScrollSortingBase<IGrowthScrollData>
{
    readonly CreatureData m_SelectCreatureData;

    /// <param name="selectData">Never in the list itself; null for none.</param>
    public ScrollSortingBaseData(CreatureData selectData) => m_SelectCreatureData = selectData;

    public CreatureData SelectData => m_SelectCreatureData;

    /// <summary>The same list as long as no choice has changed.</summary>
    public override List<IGrowthScrollData> GetData(IUIFilterData filterData)
    {
        // Cell methods ask for the data again for each row; as long as the filter is clean they
        // get the finished list without another sort.
        if (!filterData.IsDirty()) return cachedDatas;
        SetData(filterData);
        Arrange((UICreatureFilterData)filterData);
        return cachedDatas;
    }

    public override void SetData(IUIFilterData filterData)
    {
        if (filterData.IsDirty()) Take(User.Creature.GetSortedListByCreatureList());
    }

    /// <summary>Adds what is no creature, after filtering.</summary>
    public virtual List<IGrowthScrollData> AddMaterialDatas() => cachedDatas;

    /// <summary>
    /// Entries that are no creatures fail the test and drop out, which is why Arrange adds them
    /// only afterwards. Without a filter the list stays as it is.
    /// </summary>
    public List<IGrowthScrollData> SetFilterCreatureType(UICreatureFilterData filterData) =>
        filterData is null ? cachedDatas : cachedDatas = cachedDatas.FindAll(data => data is CreatureShortData creature && IsWanted(creature, filterData));

    public void SortingData(UICreatureFilterData filterData)
    {
        var type = (CreatureSortingType)filterData.sortingType;
        cachedDatas.Sort((a, b) =>
        {
            // Entries that are no creatures count as equal to everything. Arrange sorts before it
            // adds them, so they don't disturb the order.
            if (a is not CreatureShortData first || b is not CreatureShortData second) return 0;
            // Tribes go upwards; within a tribe the score decides, as it does for the other
            // orders.
            var order = type == CreatureSortingType.Tribe ? first.Tribe.CompareTo(second.Tribe) : 0;
            // The second creature is compared with the first, so the higher score comes first.
            if (order == 0) order = GetSortingScore(type, second).CompareTo(GetSortingScore(type, first));
            // Equally good ones stay where the player saw them last.
            if (order == 0) order = string.CompareOrdinal(first.Key, second.Key);
            // The guid settles what is left, since List.Sort may swap entries that compare as
            // equal.
            return order != 0 ? order : string.CompareOrdinal(first.Guid, second.Guid);
        });
    }

    /// <summary>
    /// Packs three values into one number, the chosen one weighing most. By Rank, ascend 2, rank 3,
    /// level 40 and a rarity of 2 give 100,000 * 5 + 1,000 * 40 + 10 * 2 = 540,020; by Level the
    /// same creature gets 4,005,020. A hundred levels weigh as much as one star by Rank, so the
    /// order by stars holds for level differences below that.
    /// </summary>
    public int GetSortingScore(CreatureSortingType type, CreatureShortData creature)
    {
        var (stars, level, rarity) = type switch
        {
            CreatureSortingType.Rank or CreatureSortingType.Tribe => (100_000, 1_000, 10),
            CreatureSortingType.Level => (1_000, 100_000, 10),
            CreatureSortingType.Rarity => (10, 1_000, 100_000),
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "Creatures can't be sorted by that."),
        };
        return stars * (creature.AscendLevel + creature.RankLevel) + level * creature.Level + rarity * (int)creature.Rarity;
    }

    protected void Arrange(UICreatureFilterData filterData)
    {
        SetFilterCreatureType(filterData);
        SortingData(filterData);
        AddMaterialDatas();
        // From here on GetData returns the cached list until something marks the filter as dirty
        // again.
        filterData.SetDirty(false);
    }

    protected void Take(IReadOnlyList<CreatureData> creatures)
    {
        // A new list instead of a cleared one, so that whoever still holds the earlier list keeps
        // its entries.
        cachedDatas = new List<IGrowthScrollData>(creatures.Count);
        // Without a selected creature its guid is null here, and no creature with a guid is left
        // out.
        foreach (var creature in creatures)
            if (creature.Guid != m_SelectCreatureData?.Guid) cachedDatas.Add(CreatureShortData.Convert(creature));
    }

    /// <summary>Several values of one kind widen the list; several skill effects narrow it.</summary>
    static bool IsWanted(CreatureShortData creature, UICreatureFilterData filter)
    {
        var row = creature.TableCreatureData;
        // A field of 0 or an empty set asks for nothing. Ranks count from 1, so rank 3 is bit 2,
        // and a filter of 5 lets ranks 1 and 3 through; rarities use their own number as the bit,
        // without the shift by one. The kinds are joined by "and", and a creature must have all
        // the chosen skill effects.
        return (filter.rank == 0 || (filter.rank & 1 << (creature.RankLevel - 1)) != 0)
            && (filter.rarity == 0 || (filter.rarity & 1 << (int)creature.Rarity) != 0)
            && filter.HasAnyRoleType(row.role)
            && filter.HasAnyTribeType(row.tribeRule)
            && (filter.skillEffect.Count == 0 || filter.skillEffect.IsSubsetOf(TableClient.Client(row).skillEffectVfxKeys));
    }
}
