/// <summary>The stones of a family as a list shows them to a creature: filtered, in order, and in groups that can be folded.</summary>
public partial class ScrollSortingArtifactData : ScrollSortingBase<ArtifactData>
{
    /// <summary>
    /// The listed stones without headers or rows, filled by AddItemRowsOptimized along with the
    /// rows.
    /// </summary>
    readonly List<ArtifactData> m_CachedArtifactDatas = [];

    /// <summary>The creature without its stones; null before there is one.</summary>
    UnitStatSystem m_StatSystem;
    /// <summary>
    /// Decides which groups come first; None after OnExit, until SetFilterData is called again.
    /// </summary>
    TribeType m_SelectedCreatureTribe;

    /// <param name="selectData">Makes no difference.</param>
    public ScrollSortingArtifactData(ArtifactData selectData) { }

    /// <summary>
    /// Null leaves the earlier creature in place. The stats are worked out once here, so a creature
    /// that changes has to be set again.
    /// </summary>
    public void SetFilterData(CreatureData creatureData)
    {
        if (creatureData is null) return;
        m_StatSystem = CreatureUtility.CalcTotalStat(new UnitStatSystem(), creatureData, null);
        m_SelectedCreatureTribe = creatureData.Tribe;
    }

    /// <summary>All that are listed, also those in folded groups.</summary>
    public override List<ArtifactData> GetData(IUIFilterData filterData) => m_CachedArtifactDatas;

    /// <param name="type">The family.</param>
    public List<IArtifactScrollItem> GetGroupedScrollItems(ArtifactPartType type, UIRuneStoneFilterData filterData)
    {
        // Building does nothing while the filter is clean, but folding is applied on each call.
        // That is why folding a group doesn't have to make the filter dirty.
        BuildGroupedScrollItems(type, filterData);
        return ApplyCollapseState(filterData);
    }

    public override void Release()
    {
        base.Release();
        m_StatSystem = null;
        OnExit();
    }

    /// <summary>
    /// Forgets the rows and what was folded, but keeps the stats, which only Release drops. The
    /// rows stay empty until a build finds the filter dirty.
    /// </summary>
    public void OnExit()
    {
        m_ExpandedSetType.Clear();
        m_ExpandedTribeType.Clear();
        m_AllExpand = false;
        m_scrollItems.Clear();
        m_CachedArtifactDatas.Clear();
        m_SelectedCreatureTribe = TribeType.None;
    }

    void BuildGroupedScrollItems(ArtifactPartType type, UIRuneStoneFilterData filterData)
    {
        // A clean filter means the rows of the last build still hold. Whoever changes the stones
        // or the filter has to set it dirty, or the list stays as it was.
        if (!filterData.IsDirty()) return;
        m_scrollItems.Clear();
        m_CachedArtifactDatas.Clear();
        var isRuneStone = type == ArtifactPartType.RuneStone;
        // Every family but RuneStone reads the crest stones. The filter is lazy and runs when the
        // sort below makes its list.
        var wanted = FilterItemsOptimized((isRuneStone ? User.Artifact.runeStone : User.Artifact.crestStone).Values, filterData);
        var sorted = SortItemsOptimized(wanted, filterData);
        if (filterData.isHideSet) AddItemRowsOptimized(sorted);
        else if (isRuneStone) GroupBySetTypeOptimized(sorted);
        else GroupAccessoryItemsOptimized(sorted);
        // Cleared last, so a build that throws is tried again at the next call.
        filterData.SetDirty(false);
    }

    /// <summary>
    /// A stone has to pass every test; 0, None or an empty set lets all through. Rank counts from
    /// bit 0, so rank 3 tests 1 &lt;&lt; 2 = 4, while rarity uses its own number, so value 3 tests
    /// 1 &lt;&lt; 3 = 8. A part fits if all its bits are in the filter. For the main option one
    /// match is enough.
    /// </summary>
    static IEnumerable<ArtifactData> FilterItemsOptimized(IEnumerable<ArtifactData> items, UIRuneStoneFilterData filter) => items.Where(artifact =>
        (filter.equipped || !artifact.HasOwner())
        && (!filter.isNew || artifact.IsNew)
        && (filter.rank == 0 || (filter.rank & 1 << (artifact.Rank - 1)) != 0)
        && (filter.rarity == 0 || (filter.rarity & 1 << (int)artifact.Rarity) != 0)
        && (filter.runeType == ArtifactPartType.None || (artifact.PartType & ~filter.runeType) == 0)
        && (filter.mainOptions.Count == 0 || filter.mainOptions.Contains(artifact.MainOption.OptionKey))
        && HasSubStatOptimized(artifact, filter.subOptions));

    /// <summary>All of them, not just one.</summary>
    static bool HasSubStatOptimized(ArtifactData artifact, HashSet<string> options)
    {
        foreach (var option in options)
            if (!artifact.SubOptions.ContainsKey(option)) return false;
        return true;
    }

    /// <summary>
    /// With priorities and a creature the score leads; else the part does, with the set before it
    /// when sets are shown. Rank, rarity and level, highest first, settle ties.
    /// </summary>
    List<ArtifactData> SortItemsOptimized(IEnumerable<ArtifactData> items, UIRuneStoneFilterData filter)
    {
        var priorities = filter.GetPriority();
        var sorted = priorities.Count > 0 && m_StatSystem is not null ? items.OrderByDescending(artifact => GetScore(priorities, artifact))
            : filter.isHideSet ? items.OrderBy(static artifact => artifact.PartType)
            : items.OrderBy(static artifact => artifact.Sets).ThenBy(static artifact => artifact.PartType);
        // Grouping keeps this order within each group, so it also holds under the headers.
        return [.. sorted.ThenByDescending(static artifact => artifact.Rank).ThenByDescending(static artifact => artifact.Rarity).ThenByDescending(static artifact => artifact.Level)];
    }

    /// <summary>How much the stone would do for the creature, as the player weighs its stats.</summary>
    float GetScore(List<UIRuneStoneFilterData.StatPriorityData> priorityDatas, ArtifactData artifact)
    {
        var score = 0f;
        foreach (var stat in priorityDatas)
            if (stat.priority != 0) score += Table.Stat.GetData(stat.statType).filterRating * (GetGain(stat.statType, artifact) * stat.GetPriority());
        return score;
    }

    /// <summary>
    /// For attack, health and defense the percentage is taken of the creature's own value: with own
    /// 1000, flat 50 and per 0.1 the gain is 50 + 1100 - 1000 = 150. For other stats the two are
    /// simply added. It needs m_StatSystem, which the sort checks before it scores.
    /// </summary>
    float GetGain(StatType type, ArtifactData artifact)
    {
        var values = artifact.GetTargetStatValue(type);
        var (flat, per) = (values[StatModType.ArtifactFlat], values[StatModType.ArtifactPer]);
        if (type is not (StatType.AttackDamage or StatType.HealthPoint or StatType.Defense)) return flat + per;
        var own = m_StatSystem.GetValue(type);
        return flat + (own + own * per) - own;
    }
}
