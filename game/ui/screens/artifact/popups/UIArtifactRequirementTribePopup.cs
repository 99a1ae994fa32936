/// <summary>
/// Tells the player which tribe and part a stone belongs to, using the shared refusal layout
/// without a requirement row; Refresh builds title and text from the stone's own names.
/// </summary>
public class UIArtifactRequirementTribePopupParam(string guid) : ArtifactPopupParam(guid);

/// <summary>Says which tribe the stone is for.</summary>
public class UIArtifactRequirementTribePopup : ArtifactPopup<UIArtifactRequirementTribePopupParam>
{
    public UIText textTitle;
    public UIText textDesc;

    public override void Refresh()
    {
        base.Refresh();
        textTitle.text = $"{m_ArtifactData.TribeName} {m_ArtifactData.PartName}";
        textDesc.text = Localize.Format(LocalizeKey.Localize_ArtifactEquipment_18, m_ArtifactData.TribeName, m_ArtifactData.PartName);
    }

    protected override SceneObject[] Layout() => StoneQuestion.Refusal(OnClosePopup, out textTitle, out uiArtifactElement, out textDesc);
}
