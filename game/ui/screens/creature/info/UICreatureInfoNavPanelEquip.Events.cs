// What the player does with stones.
public partial class UICreatureInfoNavPanelEquip
{
    public override void OnEvent(EventMessage msg)
    {
        // The list gets each message before the page does, also those that the switch passes over.
        uiArtifactScrollerView.OnEvent(msg);
        switch (msg.Msg)
        {
            case EventName.Rune.OnClickRuneSelect: OnClickArtifactSelect(msg); break;
            case EventName.Rune.OnClickRuneUnSelect: OnClickArtifactUnSelect(msg); break;
            case EventName.Rune.OnEquipRune: OnEquipArtifact(msg); break;
            case EventName.Rune.OnClickRuneUnEquip: OnClickArtifactUnEquip(msg); break;
            case EventName.Rune.OnClickRuneSell: OnClickArtifactSelling(msg); break;
            case EventName.Rune.OnClickRuneUpgrade: OnClickArtifactUpgrade(msg); break;
            case EventName.Rune.OnClickRuneDestroy: OnClickArtifactDestory(msg); break;
            case EventName.Rune.OnClickRuneSets: UIRuneSetsPopover.OnActive(Data); break;
            case EventName.RuneTypeFilter.OnClickOpenFilter: OnOpenFilter(); break;
            case EventName.Rune.OnRuneRefresh: OnRefresh(); break;
        }
    }

    /// <summary>A second touch takes the choice back. An empty place has no guid and shows what would fit there.</summary>
    public void OnClickArtifactSelect(EventMessage msg)
    {
        // Both the guid and the part are needed, so a message with other parameters is ignored.
        if (msg.InParams is not EventParam<string, ArtifactPartType> stone) return;
        if (artifactInfoView.IsSelectedArtifact(stone.item1))
        {
            OnRefreshArtifact(stone.item1, false);
            return;
        }
        // Has to come before the selection: changing the family drops the chosen stone that isn't
        // worn, which would be the new one.
        ShowFamily(stone.item2.IsCrestStone() ? ArtifactPartType.CrestStone : ArtifactPartType.RuneStone);
        OnRefreshArtifact(stone.item1, true);
    }

    public void OnClickArtifactUnSelect(EventMessage msg) => OnRefreshArtifact(GuidOf(msg), false);

    /// <summary>Opens a popup instead when the creature can't wear it, or when something has to come off first.</summary>
    public void OnEquipArtifact(EventMessage msg)
    {
        var guid = GuidOf(msg);
        // A blank or unknown guid finds no stone and ends here.
        if (User.Artifact.GetData(guid) is not { } artifact) return;
        // The tribe is asked first, so an accessory that fails both tests opens the popup about
        // the tribe.
        if (artifact.TableArtifactPartData.IsAccessory() && artifact.Tribe != Data.Tribe)
            UIPopupManager.Instance.OpenPopup<UIArtifactRequirementTribePopup>(new UIArtifactRequirementTribePopupParam(guid));
        else if (!Logic.Artifact.Equipable(artifact.PartType, Data))
            UIPopupManager.Instance.OpenPopup<UIArtifactRequirementPopup>(new UIArtifactRequirementPopupParam(guid));
        else
        {
            Logic.Artifact.Equip(Data, guid);
            // Selected again after it was put on, because OnSelect asks IsEquip anew and now files
            // the stone as worn.
            OnRefreshArtifact(guid, true);
            OnRefresh();
            RefreshCreatureInfoCombatPower();
        }
    }

    /// <summary>
    /// Takes nothing off by itself. Like the two below, it brings the page up to date after the
    /// message.
    /// </summary>
    public void OnClickArtifactUnEquip(EventMessage msg) => OnGone(msg);

    public void OnClickArtifactDestory(EventMessage msg) => OnGone(msg);

    /// <summary>The creature may have worn some of what is sold.</summary>
    public void OnClickArtifactSelling(EventMessage msg) => OnGone(msg);

    public void OnClickArtifactUpgrade(EventMessage msg)
    {
        // The choice is kept, as the stone is still there. The totals follow in a call of their
        // own, since OnRefresh of this page doesn't refresh them.
        OnRefresh();
        totalStats.Refresh(Data, artifactInfoView.uiSelectArtifactData);
        RefreshCreatureInfoCombatPower();
    }

    /// <summary>
    /// Carries one change of choice to everything that draws it. The choice itself has to change
    /// first, because the list, the slots and the totals then read the same uiSelectArtifactData.
    /// </summary>
    public void OnRefreshArtifact(string artifactGuid, bool isSelect)
    {
        if (isSelect) artifactInfoView.OnSelect(artifactGuid);
        else artifactInfoView.UnSelect(artifactGuid);
        uiArtifactScrollerView.ReloadData(true);
        foreach (var slot in slots) slot.OnActiveSelectObj(artifactInfoView.uiSelectArtifactData);
        totalStats.Refresh(Data, artifactInfoView.uiSelectArtifactData);
        OnRefreshArtifactSetIcon();
    }

    void OnOpenFilter()
    {
        artifactInfoView.OnCloseDetailView();
        // Nothing is chosen any more, so this call is here for redrawing the list, the slots and
        // the totals.
        OnRefreshArtifact("", false);
    }

    void OnGone(EventMessage msg)
    {
        // The choice goes first, so that OnRefresh doesn't draw details of a stone that has left.
        // A message without a guid gives a blank one, and the page is refreshed all the same.
        OnRefreshArtifact(GuidOf(msg), false);
        OnRefresh();
        RefreshCreatureInfoCombatPower();
    }

    /// <summary>The other one begins with an empty filter.</summary>
    void ShowFamily(ArtifactPartType family)
    {
        // Within the same family the filter and the choice stay as they are.
        if (uiArtifactScrollerView.IsSameSelectType(family)) return;
        // Drops the candidate, which belongs to the other family. The worn stone that is chosen is
        // not touched.
        artifactInfoView.UnSelect(artifactInfoView.uiSelectArtifactData.UnequipSelected);
        uiArtifactScrollerView.m_Filter.OnExit();
        uiArtifactScrollerView.m_Filter.Initialize(family);
        // Comes last, when the filter is already set up for the new family.
        uiArtifactScrollerView.OnSelectArtifactType(family);
    }

    /// <summary>
    /// A slot sends guid and part, other senders may give the guid alone. Anything else counts as
    /// no stone.
    /// </summary>
    static string GuidOf(EventMessage msg) => msg.InParams switch
    {
        EventParam<string> stone => stone.item1,
        EventParam<string, ArtifactPartType> stone => stone.item1,
        _ => "",
    };
}
