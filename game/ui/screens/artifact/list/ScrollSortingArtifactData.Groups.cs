// The rows of the list, and which of its groups are folded.
public partial class ScrollSortingArtifactData
{
    /// <summary>
    /// All rows with all headers, whether folded or not. It is rebuilt only when the filter is
    /// dirty; what the list shows is picked out of it by ApplyCollapseState.
    /// </summary>
    readonly List<IArtifactScrollItem> m_scrollItems = [];

    // True for folded ones.
    readonly Dictionary<ArtifactSetType, bool> m_ExpandedSetType = [];
    readonly Dictionary<TribeType, bool> m_ExpandedTribeType = [];
    readonly int m_ItemsPerRow = ArtifactItemGroupItem.InARow;
    /// <summary>
    /// The state that ToggleAllCollapse set last. Folding a single group doesn't change it.
    /// </summary>
    bool m_AllExpand;

    /// <summary>
    /// Flips the common flag and writes it to each known group, so a mixed state becomes uniform:
    /// with the flag false and one of three groups folded, the call folds all three.
    /// </summary>
    public void ToggleAllCollapse()
    {
        m_AllExpand = !m_AllExpand;
        // Only keys that exist are overwritten here. Adding one inside the loop would break the
        // enumeration.
        foreach (var set in m_ExpandedSetType.Keys) m_ExpandedSetType[set] = m_AllExpand;
        foreach (var tribe in m_ExpandedTribeType.Keys) m_ExpandedTribeType[tribe] = m_AllExpand;
    }

    public void ToggleHeaderCollapse(ArtifactSetType setType, TribeType tribeType)
    {
        // A group without a header in the rows is ignored. Where there is a header, AddGroup has
        // entered the key, which the line below needs, because reading a missing key throws.
        if (!m_scrollItems.Exists(item => item is ArtifactSetHeaderItem header && header.SetType == setType && header.TribeType == tribeType)) return;
        if (setType != ArtifactSetType.NONE) m_ExpandedSetType[setType] ^= true;
        else m_ExpandedTribeType[tribeType] ^= true;
    }

    /// <summary>Whether its stones are folded in.</summary>
    public bool IsExpand(ArtifactSetType setType, TribeType tribeType) =>
        setType != ArtifactSetType.NONE ? m_ExpandedSetType.GetValueOrDefault(setType) : m_ExpandedTribeType.GetValueOrDefault(tribeType);

    public bool GetExpand(ArtifactSetType setType, TribeType tribeType) => IsExpand(setType, tribeType);

    /// <summary>
    /// Works on the finished rows and returns a new list, so folding needs no new filtering or
    /// sorting.
    /// </summary>
    List<IArtifactScrollItem> ApplyCollapseState(UIRuneStoneFilterData filterData)
    {
        // With sets hidden nothing is folded, as there is no header to open a group again.
        if (filterData.isHideSet) return m_scrollItems.FindAll(static item => !item.IsHeader);
        var shown = new List<IArtifactScrollItem>(m_scrollItems.Count);
        // Each header decides for the rows behind it until the next header comes. With A folded
        // over 2 rows and B open over 3, the result is A, B and the 3 rows of B.
        var isFolded = true;
        foreach (var item in m_scrollItems)
        {
            if (item is ArtifactSetHeaderItem header)
            {
                isFolded = header.IsExpanded = IsExpand(header.SetType, header.TribeType);
                header.IsGlobalCollapsed = m_AllExpand;
            }
            if (item.IsHeader || !isFolded) shown.Add(item);
        }
        return shown;
    }

    /// <summary>
    /// Cuts the stones into rows; the last may be shorter. With 4 in a row, 10 stones give rows of
    /// 4, 4 and 2. The stones also go into the flat list that GetData returns, in the same order.
    /// </summary>
    void AddItemRowsOptimized(IReadOnlyList<ArtifactData> items)
    {
        foreach (var row in items.Chunk(m_ItemsPerRow)) m_scrollItems.Add(new ArtifactItemGroupItem { Items = [.. row], ItemsPerRow = m_ItemsPerRow });
        m_CachedArtifactDatas.AddRange(items);
    }

    /// <summary>Those for the creature's tribe come first.</summary>
    void GroupBySetTypeOptimized(IEnumerable<ArtifactData> items)
    {
        // True sorts above false, so descending order puts the matching tribe first. The first
        // stone's tribe stands for its whole set.
        foreach (var set in items.GroupBy(static item => item.Sets).OrderByDescending(set => set.First().Tribe == m_SelectedCreatureTribe).ThenBy(static set => set.Key))
            AddGroup(set.Key, set.First().Tribe, [.. set]);
    }

    /// <summary>
    /// Groups by tribe first and by set within the tribe, so a tribe's groups stand together.
    /// </summary>
    void GroupAccessoryItemsOptimized(IEnumerable<ArtifactData> items)
    {
        foreach (var tribe in items.GroupBy(static item => item.Tribe).OrderByDescending(tribe => tribe.Key == m_SelectedCreatureTribe).ThenBy(static tribe => tribe.Key))
            foreach (var set in tribe.GroupBy(static item => item.Sets).OrderBy(static set => set.Key))
                AddGroup(set.Key, tribe.Key, [.. set]);
    }

    void AddGroup(ArtifactSetType set, TribeType tribe, ArtifactData[] items)
    {
        // TryAdd leaves a known group as it is, so folding outlasts a rebuild. A new group starts
        // open. Stones without a set are remembered by their tribe instead.
        if (set != ArtifactSetType.NONE) m_ExpandedSetType.TryAdd(set, false);
        else m_ExpandedTribeType.TryAdd(tribe, false);
        // The count is of all stones in the group, so it stays the same when the group is folded.
        m_scrollItems.Add(new ArtifactSetHeaderItem { SetType = set, TribeType = tribe, ItemCount = items.Length });
        AddItemRowsOptimized(items);
    }
}
