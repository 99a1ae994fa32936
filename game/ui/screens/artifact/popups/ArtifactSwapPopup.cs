/// <summary>
/// Asks the player to pay for taking off worn stones so that a chosen one can take their place.
/// Initialize turns the two guids into stones, and Refresh shows both with the price and the
/// description that the derived class supplies. The pay button hands Worn to StoneRemoval, which
/// afterwards sends OnEquipRune with the guid of the chosen stone and closes the popup.
/// </summary>
public abstract class ArtifactSwapPopupParam(string targetGuid, string equippedGuid)
{
    public string TargetGuid = targetGuid;
    public string EquippedGuid = equippedGuid;
}

/// <summary>The chosen stone goes where another one is worn. Here they only come off: the screen below hears of it and puts the stone on.</summary>
public abstract class ArtifactSwapPopup<TParam> : BaseUIPopup<TParam> where TParam : ArtifactSwapPopupParam
{
    public UIArtifactElement equippedArtifactElement;
    public UIArtifactElement targetArtifactElement;
    public UIPrice uiPrice;
    public UIText textDesc;

    protected ArtifactData m_EquippedArtifact;
    protected ArtifactData m_targetArtifact;

    /// <summary>All that have to come off.</summary>
    protected abstract ArtifactData[] Worn { get; }

    protected abstract string Description { get; }

    public override void Initialize()
    {
        base.Initialize();
        m_EquippedArtifact = User.Artifact.GetData(Param.EquippedGuid);
        m_targetArtifact = User.Artifact.GetData(Param.TargetGuid);
        // Comes after both lookups, since Worn and Description may depend on the two stones.
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        equippedArtifactElement.Initialize(m_EquippedArtifact);
        targetArtifactElement.Initialize(m_targetArtifact);
        uiPrice.Refresh(Logic.Artifact.ArtifactsUnequipCost(Worn));
        textDesc.text = Description;
    }

    /// <summary>
    /// Worn is read again at the press. If the gold is short, only a toast appears, no event is
    /// sent and the popup stays open.
    /// </summary>
    public void OnBtnEquip() => this.TakeOff(Worn, EventName.Rune.OnEquipRune, m_targetArtifact.Guid);

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_6, OnClosePopup,
        StoneQuestion.Swap(out equippedArtifactElement, out targetArtifactElement),
        Look.Body(Place.TopStrip(0)).As(out textDesc),
        Look.Buttons(StoneQuestion.Cancel(OnClosePopup), StoneQuestion.Paid(LocalizeKey.Localize_ArtifactEquipment_6, out uiPrice, OnBtnEquip)));
}
