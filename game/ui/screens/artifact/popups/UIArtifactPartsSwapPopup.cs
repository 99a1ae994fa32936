using KOL.Vantor.Table;

public class UIArtifactPartsSwapPopupParam(string targetGuid, string equippedGuid)
{
    public string TargetGuid = targetGuid;
    public string EquippedGuid = equippedGuid;
}

/// <summary>Nobody wears the chosen stone, but its place is taken.</summary>
public class UIArtifactPartsSwapPopup : ArtifactTakeOffPopup<UIArtifactPartsSwapPopupParam>
{
    public UIArtifactElement equippedArtifactElement;
    public UIArtifactElement targetArtifactElement;
    public UIText textDesc;

    ArtifactData m_EquippedArtifact;
    ArtifactData m_targetArtifact;

    protected override ArtifactData[] Worn => [m_EquippedArtifact];

    public override void Initialize()
    {
        base.Initialize();
        m_EquippedArtifact = User.Artifact.GetData(Param.EquippedGuid);
        m_targetArtifact = User.Artifact.GetData(Param.TargetGuid);
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        equippedArtifactElement.Initialize(m_EquippedArtifact);
        targetArtifactElement.Initialize(m_targetArtifact);
        textDesc.text = Localize.Format(LocalizeKey.Localize_ArtifactEquipment_8, m_targetArtifact.PartType);
    }

    public void OnBtnEquip() => TakeOff(EventName.Rune.OnEquipRune, m_targetArtifact.Guid);

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_6, OnClosePopup,
        StoneQuestion.Swap(out equippedArtifactElement, out targetArtifactElement),
        Look.Body(Place.TopStrip(0)).As(out textDesc),
        Look.Buttons(StoneQuestion.Cancel(OnClosePopup), StoneQuestion.Paid(LocalizeKey.Localize_ArtifactEquipment_6, out uiPrice, OnBtnEquip)));
}
