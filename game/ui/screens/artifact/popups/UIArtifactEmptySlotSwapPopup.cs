/// <summary>
/// Asks whether a stone should leave its wearer for another creature whose place for it is free.
/// Refresh shows the cost and names both creatures; the paid button takes the stone off through the
/// shared TakeOff.
/// </summary>
public class UIArtifactEmptySlotSwapPopupParam(string guid, string targetCreatureGuid) : ArtifactPopupParam(guid)
{
    /// <summary>Who shall wear it.</summary>
    public string TargetCreatureGuid = targetCreatureGuid;
}

/// <summary>Somebody else wears the chosen stone, and its place is free.</summary>
public class UIArtifactEmptySlotSwapPopup : ArtifactPopup<UIArtifactEmptySlotSwapPopupParam>
{
    public UIPrice uiPrice;
    public UIText textDesc;

    public override void Refresh()
    {
        base.Refresh();
        uiArtifactElement.SetOwner();
        uiPrice.Refresh(Logic.Artifact.ArtifactUnequipCost(m_ArtifactData));
        // The arguments are the part, the present wearer and the future wearer, in the order the
        // localized text numbers them.
        textDesc.text = Localize.Format(LocalizeKey.Localize_ArtifactEquipment_10, m_ArtifactData.PartName, StoneRemoval.NameOf(m_ArtifactData.ownerGuid), StoneRemoval.NameOf(Param.TargetCreatureGuid));
    }

    /// <summary>
    /// One stone comes off, since the target's place is empty. The event sent along is OnEquipRune
    /// and not the one for a plain removal.
    /// </summary>
    public void OnBtnEquip() => this.TakeOff([m_ArtifactData], EventName.Rune.OnEquipRune, m_ArtifactData.Guid);

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_4, OnClosePopup,
        StoneQuestion.Stone(out uiArtifactElement),
        Look.Body(Place.TopStrip(0)).As(out textDesc),
        Look.Buttons(StoneQuestion.Cancel(OnClosePopup), StoneQuestion.Paid(LocalizeKey.Localize_ArtifactEquipment_4, out uiPrice, OnBtnEquip)));
}
