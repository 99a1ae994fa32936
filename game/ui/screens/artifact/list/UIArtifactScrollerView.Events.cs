// What happens to stones, and what the player chooses in the filter.
public partial class UIArtifactScrollerView
{
    /// <summary>
    /// A case needs both the name and the right type of parameter; otherwise the message goes on to
    /// the default branch.
    /// </summary>
    public void OnEvent(EventMessage msg)
    {
        switch (msg.Msg, msg.InParams)
        {
            case (EventName.Rune.OnEquipRune or EventName.Rune.OnClickRuneUnEquip, _):
                // Only marks the rows as out of date. They are rebuilt when the list next asks for
                // its number of cells.
                m_Filter.data.SetDirty(true);
                break;
            // What is gone can't be sold any more.
            case (EventName.Rune.OnClickRuneSell or EventName.Rune.OnClickRuneDestroy, _):
                m_Filter.data.SetDirty(true);
                uiRuneSell.OnClear();
                break;
            // The pick counts only during a sale. AddGroup takes a stone out again if it is in
            // already, and OnSelect then tells the rows.
            case (EventName.Rune.OnClickRuneSelect, EventParam<string, ArtifactPartType> stone) when m_IsSelling:
                uiRuneSell.AddGroup(stone.item1);
                OnSelect();
                break;
            case (EventName.Rune.OnSelectAll, EventParam<bool> isOn) when m_IsSelling:
                SelectAll(isOn.item1);
                break;
            case (EventName.RuneTypeFilter.OnClickNew, EventParam<bool> isOn):
                ShowNew(isOn.item1);
                break;
            default:
                // Filter messages are known by their prefix. OnClickNew has its own case above,
                // because it must also clear the marks of new stones.
                if (msg.Msg.StartsWith("RuneTypeFilter.", StringComparison.Ordinal)) OnFilterEvent(msg);
                break;
        }
    }

    /// <summary>
    /// Each case puts one choice into the filter; the steps after the switch are common to all.
    /// </summary>
    void OnFilterEvent(EventMessage msg)
    {
        // Changing the part or the equipped choice leaves the picked stones as they are. The other
        // choices empty the sale.
        var keepsSale = false;
        switch (msg.Msg, msg.InParams)
        {
            case (EventName.RuneTypeFilter.OnClickMainOption, EventParam<string> option): m_Filter.SetMainOption(option.item1); break;
            case (EventName.RuneTypeFilter.OnClickSubOption, EventParam<string> option): m_Filter.SetSubOption(option.item1); break;
            case (EventName.RuneTypeFilter.OnClickRank, EventParam<int> rank): m_Filter.SetRank(rank.item1); break;
            case (EventName.RuneTypeFilter.OnClickRarity, EventParam<int> rarity): m_Filter.SetRarity(rarity.item1); break;
            case (EventName.RuneTypeFilter.OnClickHideSet, EventParam<bool> isOn): m_Filter.SetHideSets(isOn.item1); break;
            // The message has the priority first and the stat second; the setter takes them the
            // other way round.
            case (EventName.RuneTypeFilter.OnClickPriority, EventParam<int, StatType> stat): m_Filter.SetStatPriority(stat.item2, stat.item1); break;
            case (EventName.RuneTypeFilter.OnClickEquipped, EventParam<bool> isOn):
                m_Filter.SetEquipped(isOn.item1);
                keepsSale = true;
                break;
            case (EventName.RuneTypeFilter.OnClickRuneType, EventParam<ArtifactPartType> part):
                m_Filter.SetFilterRuneType(part.item1);
                keepsSale = true;
                break;
            // Returning here skips the common steps, so an unknown message neither empties the
            // sale nor reloads the list.
            default: return;
        }
        if (!keepsSale) uiRuneSell.OnClear();
        ReloadData(false);
        m_Filter.OnRefresh();
    }

    /// <summary>Folded ones too. Those that were picked before are given back.</summary>
    void SelectAll(bool isOn)
    {
        // GetData returns the filtered stones, so those the filter leaves out aren't picked. Each
        // one is flipped: with A picked and A, B, C listed, B and C are picked afterwards.
        if (isOn) uiRuneSell.AddGroup(m_SortingData.GetData(m_Filter.data));
        else uiRuneSell.RemoveAllGroup();
        OnSelect();
    }

    /// <summary>They are listed once more; from then on they count as seen.</summary>
    void ShowNew(bool isOn)
    {
        m_Filter.SetDisplayNewType(isOn);
        // The reload has to come before the marks are removed, because the filter tests IsNew on
        // each stone and would find none afterwards.
        ReloadData(false);
        User.Artifact.AllRemoveNewItem(m_ArtifactPartType);
        objRedDot.Active = false;
        // Only switching it off goes on to clear the filter's new items and to tell the others.
        if (isOn) return;
        m_Filter.ClearNewItems();
        EventManager.UI.Send(EventName.Rune.OnRuneRefresh);
    }
}
