using KOL.Vantor.Table;

public class UIArtifactAskRemovePopupParam(string guid)
{
    public string Guid = guid;
}

/// <summary>Asks before a stone is sold.</summary>
public class UIArtifactAskRemovePopup : BaseUIPopup<UIArtifactAskRemovePopupParam>
{
    public UIPrice uiPrice;

    ArtifactData m_ArtifactData;

    public override void Initialize()
    {
        base.Initialize();
        m_ArtifactData = User.Artifact.GetData(Param.Guid);
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        uiPrice.Refresh(Logic.Artifact.GetSellingPrice(m_ArtifactData));
    }

    public void OnBtnSelling()
    {
        Logic.Artifact.OnSelling(m_ArtifactData);
        OnClosePopup();
        UIPopupManager.Instance.ClosePopup<UIArtifactUpgradePopup>();
    }

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_19, OnClosePopup,
        Look.Body(Place.TopStrip(0), LocalizeKey.Localize_ArtifactEquipment_20),
        Look.Buttons(StoneQuestion.Cancel(OnClosePopup), StoneQuestion.Earned(LocalizeKey.Localize_ArtifactEquipment_19, out uiPrice, OnBtnSelling)));
}
