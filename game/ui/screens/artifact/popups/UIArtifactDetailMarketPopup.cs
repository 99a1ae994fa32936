/// <summary>
/// Shows the stone of a market slot with its price and lets the player buy it. Initialize fills
/// widgets that Layout creates through its out arguments, so Layout has to run first. A click
/// checks the slot again before it pays through PurchaseManager.
/// </summary>
public class UIArtifactDetailMarketPopupParam(MarketSlot slotData)
{
    public MarketSlot SlotData = slotData;
}

/// <summary>A stone of the market, to be looked at before it is bought.</summary>
public class UIArtifactDetailMarketPopup : BaseUIPopup<UIArtifactDetailMarketPopupParam>
{
    public UISetterArtifactDetail setter;
    public UIPrice price;

    /// <summary>
    /// The stone as it was on opening; a click closes the popup if the slot holds another one by
    /// then.
    /// </summary>
    ArtifactData m_ArtifactData;
    MarketSlot m_Data;

    public override void Initialize()
    {
        base.Initialize();
        m_Data = Param.SlotData;
        m_ArtifactData = m_Data.GetArtifact();
        setter.Set(m_ArtifactData);
        price.Refresh(m_Data.GetPrice());
    }

    public void OnClickPurchase()
    {
        // The goods may have changed meanwhile.
        if (m_Data.GetArtifact() != m_ArtifactData || !Logic.Market.CanPurchase(m_Data)) OnClosePopup();
        else PurchaseManager.Buy(m_Data.GetPrice(), RSN.Market, m_Data.GetName(), () =>
        {
            // Part of the callback given to Buy, so the slot is not emptied by the click itself.
            Logic.Market.Purchase(m_Data);
            OnClosePopup();
        });
    }

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_1, OnClosePopup,
        StoneQuestion.Details(out setter),
        Look.Buttons(StoneQuestion.Paid(LocalizeKey.Localize_Common_Purchase, out price, OnClickPurchase)));
}
