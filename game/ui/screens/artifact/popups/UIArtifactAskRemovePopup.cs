/// <summary>
/// Sells a stone once the player agrees: the base class finds and draws it, Refresh adds the
/// selling price, and OnBtnSelling sells it and closes the popup.
/// </summary>
public class UIArtifactAskRemovePopupParam(string guid) : ArtifactPopupParam(guid);

/// <summary>Asks before a stone is sold.</summary>
public class UIArtifactAskRemovePopup : ArtifactPopup<UIArtifactAskRemovePopupParam>
{
    public UIPrice uiPrice;

    public override void Refresh()
    {
        base.Refresh();
        uiPrice.Refresh(Logic.Artifact.GetSellingPrice(m_ArtifactData));
    }

    public void OnBtnSelling()
    {
        Logic.Artifact.OnSelling(m_ArtifactData);
        OnClosePopup();
        // The upgrade popup is closed as well, so that it can't go on showing a stone that was
        // just sold.
        UIPopupManager.Instance.ClosePopup<UIArtifactUpgradePopup>();
    }

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_20, OnClosePopup,
        StoneQuestion.Stone(out uiArtifactElement),
        Look.Buttons(StoneQuestion.Cancel(OnClosePopup), StoneQuestion.Earned(LocalizeKey.Localize_ArtifactEquipment_19, out uiPrice, OnBtnSelling)));
}
