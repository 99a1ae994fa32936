/// <summary>A grid of creatures with its filter and order. Its owner hands it the messages of the UI channel.</summary>
public abstract partial class UICreatureScroller<T> : UIScrollerBaseView<T>
{
    public UICreatureFilter m_Filter;
    public UIDropdown dropdown;

    /// <summary>The button that opens the filter.</summary>
    public ActiveToggler togglerFilter;

    /// <summary>Lasts as long as the list.</summary>
    protected UICreatureFilterData filterData;

    /// <summary>
    /// Can be called again with another source: the first call creates the filter, later ones keep
    /// what the player chose in it.
    /// </summary>
    public override void Initialize(ScrollSortingBase<T> sorting)
    {
        if (filterData is null)
        {
            filterData = new UICreatureFilterData();
            m_Filter.Initialize();
            dropdown.Initialize();
        }
        else
        {
            // A new source has not filled its list yet, and with a clean filter it would hand that
            // out as it is.
            filterData.SetDirty(true);
            m_Filter.OnActive(IsFilterShown);
            togglerFilter.SetToggle(IsFilterShown);
            m_Filter.OnRefresh();
        }
        // Comes after the filter data exists, because the cell methods of the lists pass it to
        // GetData.
        base.Initialize(sorting);
    }

    public override void Refresh()
    {
        base.Refresh();
        m_Filter.OnRefresh();
    }

    public void OnBtnFilter()
    {
        m_Filter.OnActive(!IsFilterShown);
        // IsFilterShown is read again after OnActive, so the button shows the state the panel
        // really has.
        togglerFilter.SetToggle(IsFilterShown);
    }

    public void SetFilter()
    {
        ReloadData(false);
        Refresh();
    }

    public virtual void OnEvent(EventMessage msg)
    {
        // Only names with this prefix reach OnFilterEvent, so a new filter message must begin with
        // it. A list that stands in no popup listens whichever popup is open.
        if (msg.Msg.StartsWith("CreatureFilter.", StringComparison.Ordinal))
        {
            // Lists below other popups hear the same messages.
            if (InParents<BaseUIPopup>() is { } popup && popup != UIPopupManager.Instance.Current) return;
            OnFilterEvent(msg);
        }
        else if (msg.Msg == EventName.Creature.OnGrowth)
        {
            // Growth changes what the list sorts by but not the filter, so without this the old
            // order would be returned from the cache.
            filterData.SetDirty(true);
            ReloadData(false);
        }
        else if (msg.Msg == EventName.Rune.OnClickRuneSelect && IsFilterShown)
        {
            // Picking a rune closes an open filter panel, and its button has to follow.
            m_Filter.OnExit();
            togglerFilter.SetToggle(false);
        }
    }

    /// <summary>
    /// The panel itself holds this state; togglerFilter only repeats it and must be set after each
    /// change.
    /// </summary>
    bool IsFilterShown => m_Filter.SceneObject.Active;

    /// <summary>
    /// Changes the choice that the message names, then reloads through SetFilter. A message whose
    /// parameter has another type falls to the default and does nothing.
    /// </summary>
    void OnFilterEvent(EventMessage msg)
    {
        switch (msg.Msg, msg.InParams)
        {
            case (EventName.CreatureFilter.OnClickRank, EventParam<int> rank): filterData.SetRank(rank.item1); break;
            case (EventName.CreatureFilter.OnClickRarity, EventParam<int> rarity): filterData.SetRarity(rarity.item1); break;
            case (EventName.CreatureFilter.OnClickRole, EventParam<int> role): filterData.SetRole(role.item1); break;
            case (EventName.CreatureFilter.OnClickTribeType, EventParam<TribeType> tribe): filterData.SetTribeType(tribe.item1); break;
            case (EventName.CreatureFilter.OnClickBuff or EventName.CreatureFilter.OnClickOtherEffect, EventParam<string> effect): filterData.SetSkillEffect(effect.item1); break;
            case (EventName.CreatureFilter.OnClickSorting, EventParam<int> order):
                filterData.SetSortingType(order.item1);
                dropdown.OnRefresh(order.item1);
                break;
            case (EventName.CreatureFilter.OnClickReset, _):
                filterData.Clear();
                // A reset also puts the dropdown back on its first entry.
                dropdown.OnRefresh(0);
                break;
            case (EventName.CreatureFilter.OnClickHide, _):
                togglerFilter.SetToggle(false);
                // Hiding the panel leaves the choices alone, so there is nothing to reload.
                return;
            default: return;
        }
        SetFilter();
    }
}
