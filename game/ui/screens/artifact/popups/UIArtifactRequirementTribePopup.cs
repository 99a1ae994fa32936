using KOL.Vantor.Table;

public class UIArtifactRequirementTribePopupParam(string guid)
{
    public string Guid = guid;
}

/// <summary>Says which tribe the stone is for.</summary>
public class UIArtifactRequirementTribePopup : BaseUIPopup<UIArtifactRequirementTribePopupParam>
{
    public UIArtifactElement uiArtifactElement;
    public UIText textTitle;
    public UIText textDesc;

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
        textTitle.text = $"{m_ArtifactData.Tribe} {m_ArtifactData.PartType}";
        textDesc.text = Localize.Format(LocalizeKey.Localize_ArtifactEquipment_18, m_ArtifactData.Tribe, m_ArtifactData.PartType);
        uiArtifactElement.Initialize(m_ArtifactData);
    }

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_17, OnClosePopup,
        Look.Title(Place.TopStrip(40)).As(out textTitle),
        StoneQuestion.Stone(out uiArtifactElement),
        Look.Body(Place.TopStrip(0)).As(out textDesc),
        Look.Buttons(Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)));
}
