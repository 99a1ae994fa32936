/// <summary>What a place of the market sells.</summary>
public partial class UISetterMarketElement : UISetter
{
    public Label textName;
    public ActiveToggler toggleSoldOut;

    /// <summary>For stones alone.</summary>
    public UISetterRarityLabel label;

    public void Set(MarketSlot slotData)
    {
        SetText(textName, Localize.Get(slotData.GetName()));
        SetToggle(toggleSoldOut, slotData.IsSoldOut);
        // A layout without a rarity label is done here.
        if (label == null) return;
        SetActive(label.SceneObject, slotData.IsArtifact);
        // IsArtifact decides whether the label is seen, the artifact what it says. When there is
        // no artifact, the label keeps what it had.
        if (slotData.GetArtifact() is { } artifact) label.Set(artifact.Rarity);
    }
}
