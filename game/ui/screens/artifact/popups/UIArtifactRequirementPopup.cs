using KOL.Vantor.Table;
using UI;

public class UIArtifactRequirementPopupParam(string guid)
{
    public string Guid = guid;
}

/// <summary>Says how far a creature has to come before it can wear the stone.</summary>
public class UIArtifactRequirementPopup : BaseUIPopup<UIArtifactRequirementPopupParam>
{
    public UIArtifactElement uiArtifactElement;
    public UIText textTitle;
    public UIText textRequirement;
    public UIText textDesc;

    /// <summary>On for ascensions, off for ranks.</summary>
    public SpriteToggler togglerStar;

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
        var part = m_ArtifactData.PartType;
        var needed = Logic.Artifact.GetEquipAscendLevel(part);
        var isRank = part == ArtifactPartType.Star;
        textTitle.text = $"{m_ArtifactData.Tribe} {part}";
        textRequirement.text = Localize.Format(isRank ? LocalizeKey.Localize_ArtifactRequirmentDesc_3 : LocalizeKey.Localize_ArtifactRequirmentDesc_1, needed);
        textDesc.text = Localize.Format(isRank ? LocalizeKey.Localize_ArtifactRequirmentDesc_4 : LocalizeKey.Localize_ArtifactRequirmentDesc_2, needed);
        togglerStar.SetToggle(!isRank);
        uiArtifactElement.Initialize(m_ArtifactData);
    }

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_17, OnClosePopup,
        Look.Title(Place.TopStrip(40)).As(out textTitle),
        StoneQuestion.Stone(out uiArtifactElement),
        StoneQuestion.Requirement(out togglerStar, out textRequirement),
        Look.Body(Place.TopStrip(0)).As(out textDesc),
        Look.Buttons(Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)));
}
