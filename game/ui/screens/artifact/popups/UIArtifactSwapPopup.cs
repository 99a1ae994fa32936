using KOL.Vantor.Table;

public class UIArtifactSwapPopupParam(string targetGuid, string equippedGuid)
{
    public string TargetGuid = targetGuid;
    public string EquippedGuid = equippedGuid;
}

/// <summary>Somebody else wears the chosen stone, and its place is taken: both stones come off.</summary>
public class UIArtifactSwapPopup : ArtifactTakeOffPopup<UIArtifactSwapPopupParam>
{
    public UIArtifactElement equippedArtifactElement;
    public UIArtifactElement targetArtifactElement;
    public UIText textDesc;

    ArtifactData m_EquippedArtifact;
    ArtifactData m_targetArtifact;
    ArtifactData[] artifacts;

    protected override ArtifactData[] Worn => artifacts;

    public override void Initialize()
    {
        base.Initialize();
        m_EquippedArtifact = User.Artifact.GetData(Param.EquippedGuid);
        m_targetArtifact = User.Artifact.GetData(Param.TargetGuid);
        artifacts = [m_EquippedArtifact, m_targetArtifact];
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        equippedArtifactElement.Initialize(m_EquippedArtifact);
        equippedArtifactElement.SetOwner();
        targetArtifactElement.Initialize(m_targetArtifact);
        targetArtifactElement.SetOwner();
        textDesc.text = Localize.Format(LocalizeKey.Localize_ArtifactEquipment_9, m_targetArtifact.PartType, WearerOf(m_targetArtifact), WearerOf(m_EquippedArtifact));
    }

    public void OnBtnEquip() => TakeOff(EventName.Rune.OnEquipRune, m_targetArtifact.Guid);

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_6, OnClosePopup,
        StoneQuestion.Swap(out equippedArtifactElement, out targetArtifactElement),
        Look.Body(Place.TopStrip(0)).As(out textDesc),
        Look.Buttons(StoneQuestion.Cancel(OnClosePopup), StoneQuestion.Paid(LocalizeKey.Localize_ArtifactEquipment_6, out uiPrice, OnBtnEquip)));
}
