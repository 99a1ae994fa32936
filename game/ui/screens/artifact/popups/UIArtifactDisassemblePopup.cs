/// <summary>
/// Offers two ways to part with a stone: paying to take it off its wearer, or going on to
/// UIArtifactDestoryPopup, which asks again. Refresh sets the price and the visibility of the paid
/// button from the stone's present state.
/// </summary>
public class UIArtifactDisassemblePopupParam(string guid) : ArtifactPopupParam(guid);

/// <summary>How a stone goes: off its wearer, or for good.</summary>
public class UIArtifactDisassemblePopup : ArtifactPopup<UIArtifactDisassemblePopupParam>
{
    public UIPrice uiPrice;

    /// <summary>Off for a stone that nobody wears.</summary>
    public ActiveToggler togglerRemove;

    public override void Refresh()
    {
        base.Refresh();
        uiPrice.Refresh(Logic.Artifact.ArtifactUnequipCost(m_ArtifactData));
        // The toggler carries the paid button, so an unworn stone leaves the destroy button alone
        // on show.
        togglerRemove.SetToggle(m_ArtifactData.HasOwner());
    }

    public void OnBtnRemove() => this.TakeOff([m_ArtifactData], EventName.Rune.OnClickRuneUnEquip, m_ArtifactData.Guid);

    public void OnBtnDestroy()
    {
        // The next popup gets the same guid, which lets its cancel lead back here.
        UIPopupManager.Instance.OpenPopup<UIArtifactDestoryPopup>(new UIArtifactDestoryPopupParam(m_ArtifactData.Guid));
        OnClosePopup();
    }

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_25, OnClosePopup,
        StoneQuestion.Stone(out uiArtifactElement),
        Look.Buttons(
            StoneQuestion.Quiet(LocalizeKey.Localize_ArtifactEquipment_13, OnBtnDestroy),
            StoneQuestion.Paid(LocalizeKey.Localize_ArtifactEquipment_5, out uiPrice, OnBtnRemove).ShownBy(out togglerRemove)));
}
