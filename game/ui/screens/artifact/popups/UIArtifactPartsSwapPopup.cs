public class UIArtifactPartsSwapPopupParam(string targetGuid, string equippedGuid) : ArtifactSwapPopupParam(targetGuid, equippedGuid);

/// <summary>Nobody wears the chosen stone, but its place is taken.</summary>
public class UIArtifactPartsSwapPopup : ArtifactSwapPopup<UIArtifactPartsSwapPopupParam>
{
    protected override ArtifactData[] Worn => [m_EquippedArtifact];

    protected override string Description => Localize.Format(LocalizeKey.Localize_ArtifactEquipment_8, m_targetArtifact.PartName);
}
