/// <summary>
/// Stands between a worn stone and its sale: the player pays to take it off, and then
/// UIArtifactAskRemovePopup opens for the same stone. Refresh puts one cost into both the price
/// button and the text.
/// </summary>
public class UIArtifactRemovePopupParam(string guid) : ArtifactPopupParam(guid);

/// <summary>A stone that somebody wears is to be sold: it comes off first.</summary>
public class UIArtifactRemovePopup : ArtifactPopup<UIArtifactRemovePopupParam>
{
    public UIPrice uiPrice;
    public UIText textDesc;

    public override void Refresh()
    {
        base.Refresh();
        uiArtifactElement.SetOwner();
        var cost = Logic.Artifact.ArtifactUnequipCost(m_ArtifactData);
        uiPrice.Refresh(cost);
        textDesc.text = Localize.Format(LocalizeKey.Localize_ArtifactEquipment_12, cost.price);
    }

    /// <summary>
    /// The steps in the callback are left to StoneRemoval to run, so a click alone neither closes
    /// this popup nor opens the next.
    /// </summary>
    public void OnBtnRemove() => StoneRemoval.TakeOff([m_ArtifactData], () =>
    {
        // Read before the popup closes, because the next one is opened after that.
        var guid = m_ArtifactData.Guid;
        EventManager.UI.Send(EventName.Rune.OnClickRuneUnEquip, guid);
        OnClosePopup();
        UIPopupManager.Instance.OpenPopup<UIArtifactAskRemovePopup>(new UIArtifactAskRemovePopupParam(guid));
    });

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_11, OnClosePopup,
        StoneQuestion.Stone(out uiArtifactElement),
        Look.Body(Place.TopStrip(0)).As(out textDesc),
        Look.Buttons(StoneQuestion.Cancel(OnClosePopup), StoneQuestion.Paid(LocalizeKey.Localize_ArtifactEquipment_5, out uiPrice, OnBtnRemove)));
}
