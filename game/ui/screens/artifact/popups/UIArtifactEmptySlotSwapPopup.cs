using KOL.Vantor.Table;

public class UIArtifactEmptySlotSwapPopupParam(string guid, string targetCreatureGuid)
{
    public string Guid = guid;

    /// <summary>Who shall wear it.</summary>
    public string TargetCreatureGuid = targetCreatureGuid;
}

/// <summary>Somebody else wears the chosen stone, and its place is free.</summary>
public class UIArtifactEmptySlotSwapPopup : ArtifactTakeOffPopup<UIArtifactEmptySlotSwapPopupParam>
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
        textDesc.text = Localize.Format(LocalizeKey.Localize_ArtifactEquipment_10, m_ArtifactData.PartType, WearerOf(m_ArtifactData), NameOf(Param.TargetCreatureGuid));
    }

    public void OnBtnEquip() => TakeOff(EventName.Rune.OnEquipRune, m_ArtifactData.Guid);

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_4, OnClosePopup,
        StoneQuestion.Stone(out uiArtifactElement),
        Look.Body(Place.TopStrip(0)).As(out textDesc),
        Look.Buttons(StoneQuestion.Cancel(OnClosePopup), StoneQuestion.Paid(LocalizeKey.Localize_ArtifactEquipment_4, out uiPrice, OnBtnEquip)));
}
