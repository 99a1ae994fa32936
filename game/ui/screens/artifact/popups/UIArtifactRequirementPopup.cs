/// <summary>
/// Explains why a stone can't be worn yet, by naming the level its part needs. Refresh picks one of
/// two pairs of texts by the kind of part and puts the same number into both; Layout is the shared
/// refusal with a requirement row added.
/// </summary>
public class UIArtifactRequirementPopupParam(string guid) : ArtifactPopupParam(guid);

/// <summary>Says how far a creature has to come before it can wear the stone.</summary>
public class UIArtifactRequirementPopup : ArtifactPopup<UIArtifactRequirementPopupParam>
{
    public UIText textTitle;
    public UIText textRequirement;
    public UIText textDesc;

    /// <summary>On for ascensions, off for ranks.</summary>
    public SpriteToggler togglerStar;

    public override void Refresh()
    {
        base.Refresh();
        var part = m_ArtifactData.PartType;
        var needed = Logic.Artifact.GetEquipAscendLevel(part);
        // A Star part takes texts 3 and 4 and turns the toggler off; other parts take texts 1 and
        // 2 and turn it on.
        var isRank = part == ArtifactPartType.Star;
        textTitle.text = $"{m_ArtifactData.TribeName} {m_ArtifactData.PartName}";
        textRequirement.text = Localize.Format(isRank ? LocalizeKey.Localize_ArtifactRequirmentDesc_3 : LocalizeKey.Localize_ArtifactRequirmentDesc_1, needed);
        textDesc.text = Localize.Format(isRank ? LocalizeKey.Localize_ArtifactRequirmentDesc_4 : LocalizeKey.Localize_ArtifactRequirmentDesc_2, needed);
        togglerStar.SetToggle(!isRank);
    }

    protected override SceneObject[] Layout() => StoneQuestion.Refusal(OnClosePopup, out textTitle, out uiArtifactElement, out textDesc, StoneQuestion.Requirement(out togglerStar, out textRequirement));
}
