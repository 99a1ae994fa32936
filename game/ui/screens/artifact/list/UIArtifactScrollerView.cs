/// <summary>The player's stones of one family, with their filter and with a mode in which several are sold at once. Its page hands it the messages of the UI channel.</summary>
public partial class UIArtifactScrollerView : UIScrollerBaseView<ArtifactData>
{
    public ArtifactPartType m_ArtifactPartType;
    public UIRuneStoneFilter m_Filter;
    public UICreatureInfoRuneSell uiRuneSell;
    public UIText textRuneCount;

    /// <summary>There are new ones.</summary>
    public SceneObject objRedDot;
    public ActiveToggler toggleEmpty;
    public ListCell headerCellView;

    /// <summary>The rows that hear when the choice changes.</summary>
    Action<bool, UISelectArtifactData, IReadOnlySet<string>> m_OnSelect;
    UISelectArtifactData m_SelectArtifactData;
    /// <summary>
    /// The rows as last handed to the list. Each dataIndex below refers to this list, so it is
    /// replaced only together with the count.
    /// </summary>
    List<IArtifactScrollItem> m_scrollItems = [];
    ScrollSortingArtifactData m_SortingData;
    bool m_IsSelling;

    /// <summary>
    /// The sorting must be a ScrollSortingArtifactData, or the cast throws. The base comes last, so
    /// that the filter, the creature and the family are in place if it asks for rows.
    /// </summary>
    public void Initialize(ScrollSortingBase<ArtifactData> sorting, UISelectArtifactData selectData, CreatureData creatureData)
    {
        m_SelectArtifactData = selectData;
        m_ArtifactPartType = ArtifactPartType.RuneStone;
        m_Filter.Initialize(ArtifactPartType.RuneStone);
        m_SortingData = (ScrollSortingArtifactData)sorting;
        m_SortingData.SetFilterData(creatureData);
        m_SortingData.SetData(m_Filter.data);
        m_Filter.SceneObject.Active = false;
        base.Initialize(sorting);
    }

    public override void Release()
    {
        base.Release();
        // Drops the handlers, so rows of the old list are no longer told about the choice.
        m_OnSelect = null;
        m_SelectArtifactData = null;
    }

    public override void Refresh()
    {
        base.Refresh();
        OnSelect();
        // Counts the whole family and not the filtered rows, so the sign for an empty list stays
        // off when only the filter hides everything.
        var count = (m_ArtifactPartType.IsCrestStone() ? User.Artifact.crestStone : User.Artifact.runeStone).Count;
        textRuneCount.text = $"{count} / {Table.Define.STORAGE_LIMIT_COUNT_ARTIFACT}";
        objRedDot.Active = User.Artifact.HasNewItemData(m_ArtifactPartType);
        toggleEmpty.SetToggle(count < 1);
    }

    /// <summary>
    /// Ends the sale, which empties it, and drops the filter's choices, the rows and what was
    /// folded. The sorting keeps its creature's stats until it is released.
    /// </summary>
    public void OnExit()
    {
        scroller.JumpTo(0);
        uiRuneSell.OnActive(false);
        m_Filter.OnExit();
        m_SortingData.OnExit();
        m_IsSelling = false;
    }

    /// <summary>
    /// Tells each registered row the mode, the selected stone and the picked ones. Without any row
    /// there is nothing to call.
    /// </summary>
    public void OnSelect() => m_OnSelect?.Invoke(m_IsSelling, m_SelectArtifactData, uiRuneSell.SellGroup);

    /// <param name="type">The family.</param>
    public void OnSelectArtifactType(ArtifactPartType type)
    {
        m_Filter.OnChangeRuneStoneType(type);
        m_ArtifactPartType = type;
        ReloadData(false);
        OnSelect();
        Refresh();
    }

    public bool IsSameSelectType(ArtifactPartType type) => type == m_ArtifactPartType;

    /// <summary>
    /// This is where the rows are renewed: the list's question for their number builds them if the
    /// filter is dirty, applies the folding and stores the result for the two methods below.
    /// </summary>
    public override int GetNumberOfCells(ListView scroller) => (m_scrollItems = m_SortingData.GetGroupedScrollItems(m_ArtifactPartType, m_Filter.data)).Count;

    /// <summary>
    /// An index past the end gets the common cell size, and GetCellView returns null for it.
    /// </summary>
    public override float GetCellViewSize(ListView scroller, int dataIndex) => dataIndex < m_scrollItems.Count ? m_scrollItems[dataIndex].GetCellHeight() : cellViewSize;

    public override ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        if (dataIndex >= m_scrollItems.Count) return null;
        if (m_scrollItems[dataIndex] is ArtifactSetHeaderItem header)
        {
            var title = (UIArtifactSetHeaderCell)scroller.TakeCell(headerCellView);
            title.Initialize(header, FoldAll, FoldOne);
            return title;
        }
        // Whatever isn't a header is taken to be a row of stones. A third kind of item would fail
        // at the cast below and needs its own branch above.
        var row = (UIArtifactScrollFrame)scroller.TakeCell(cellView);
        row.Initialize(((ArtifactItemGroupItem)m_scrollItems[dataIndex]).Items, m_IsSelling, m_SelectArtifactData, uiRuneSell.SellGroup);
        // Marks the topmost row of stones. With the first group folded, the items may be header,
        // header, row, and index 2 is marked.
        row.objFirst.Active = dataIndex == m_scrollItems.FindIndex(static item => !item.IsHeader);
        // Cells are used again for other rows. Taking the handler off first keeps it from being
        // registered twice; if it isn't there, this does nothing.
        m_OnSelect -= row.OnSelect;
        m_OnSelect += row.OnSelect;
        return row;
    }

    /// <summary>The filter closes with all that was chosen in it.</summary>
    public void OnBtnFilter()
    {
        // Read before the switch, so it is the state to come. The choice of part is dropped both
        // on opening and on closing; closing also resets the filter and reloads the rows.
        var isShown = !m_Filter.SceneObject.Active;
        m_Filter.OnActive(isShown);
        m_Filter.SetFilterRuneType(ArtifactPartType.None);
        if (isShown)
        {
            // The player may have seen them since.
            m_Filter.newItemToggler.SetDim(!User.Artifact.HasNewItemData(m_ArtifactPartType));
            EventManager.Send(EventName.RuneTypeFilter.OnClickOpenFilter);
            return;
        }
        m_Filter.OnExit();
        ReloadData(false);
    }

    public void OnBtnSell() => Sell(!m_IsSelling);

    public void OnBtnCancelSell() => Sell(false);

    /// <summary>
    /// The sale is emptied at its start as well as at its end, since OnActive clears in both cases.
    /// The rows are told last, when mode and picks agree.
    /// </summary>
    void Sell(bool isSelling)
    {
        m_IsSelling = isSelling;
        uiRuneSell.OnActive(isSelling);
        OnSelect();
    }

    /// <summary>
    /// Folding leaves the filter clean, so the reload uses the rows that are there and only picks
    /// anew which to show.
    /// </summary>
    void FoldAll()
    {
        m_SortingData.ToggleAllCollapse();
        ReloadData(true);
    }

    void FoldOne(ArtifactSetType set, TribeType tribe)
    {
        m_SortingData.ToggleHeaderCollapse(set, tribe);
        ReloadData(true);
    }
}
