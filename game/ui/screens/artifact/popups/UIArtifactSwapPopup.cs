public class UIArtifactSwapPopupParam(string targetGuid, string equippedGuid) : ArtifactSwapPopupParam(targetGuid, equippedGuid);

/// <summary>Somebody else wears the chosen stone, and its place is taken: both stones come off.</summary>
public class UIArtifactSwapPopup : ArtifactSwapPopup<UIArtifactSwapPopupParam>
{
    protected override ArtifactData[] Worn => [m_EquippedArtifact, m_targetArtifact];

    protected override string Description => Localize.Format(LocalizeKey.Localize_ArtifactEquipment_9,
        m_targetArtifact.PartName, StoneRemoval.NameOf(m_targetArtifact.ownerGuid), StoneRemoval.NameOf(m_EquippedArtifact.ownerGuid));

    public override void Refresh()
    {
        base.Refresh();
        equippedArtifactElement.SetOwner();
        targetArtifactElement.SetOwner();
    }
}
