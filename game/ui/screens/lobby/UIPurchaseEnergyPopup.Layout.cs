public partial class UIPurchaseEnergyPopup
{
    /// <summary>
    /// The item element is made inside the layout, so uiElement exists by the time Refresh fills
    /// it. The price button hands out uiPrice, which Refresh gives the same Price that
    /// OnPurchaseClick pays.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(520, 430))
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Common_ChargeEnergy),
            new SceneObject("Ware", Place.Top(130, 136).Offset(0, -100)) { (uiElement = new UIItemElement()).Layout() },
            Look.Body(Place.TopStrip(60).Inset(40, 0).Offset(0, -236), LocalizeKey.Localize_EnergyPurchase_Desc),
            Look.PriceButton(Place.Bottom(240, 76).Offset(0, 32), out uiPrice, OnPurchaseClick),
            Look.Close(OnClosePopup),
        },
    ];
}
