using KOL.Vantor.Table;

public class UIArtifactRemovePopupParam(string guid)
{
    public string Guid = guid;
}

/// <summary>A stone that somebody wears is to be sold: it comes off first.</summary>
public class UIArtifactRemovePopup : ArtifactTakeOffPopup<UIArtifactRemovePopupParam>
{
    public UIArtifactElement uiArtifactElement;
    public UIText textDesc;

    ArtifactData m_ArtifactData;

    protected override ArtifactData[] Worn => [m_ArtifactData];

    public override void Initialize()
    {
        base.Initialize();
        m_ArtifactData = User.Artifact.GetData(Param.Guid);
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        uiArtifactElement.Initialize(m_ArtifactData);
        uiArtifactElement.SetOwner();
        textDesc.text = Localize.Format(LocalizeKey.Localize_ArtifactEquipment_12, Logic.Artifact.ArtifactUnequipCost(m_ArtifactData).price);
    }

    public void OnBtnRemove() => TakeOff(() =>
    {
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
