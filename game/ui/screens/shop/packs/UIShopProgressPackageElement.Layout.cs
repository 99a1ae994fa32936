public partial class UIShopProgressPackageElement
{
    /// <summary>As wide as a page of the shop.</summary>
    public override SceneObject Layout() => new(nameof(UIShopProgressPackageElement), Place.Center(720, CardHeight))
    {
        this,
        Look.Cell(),
        Look.Element(Place.LeftStrip(CardWidth).Offset(10, 0), out setter),
        Look.Element(Place.TopRight(420, 190).Offset(-28, -14), out rewardGroup),
        Look.IconButton(Place.BottomLeft(62, 62).Offset(28, 20), "Icon_Unknown", OnClickGuidePopup).Named("Guide").As(out objGuide),
        Look.Body(Place.BottomStrip(54).Inset(104, 0, 276, 0).Offset(0, 44), align: Align.Left).As(out setter.textDesc),
        Look.Caption(Place.BottomStrip(28).Inset(104, 0, 280, 0).Offset(0, 20), align: Align.Left).As(out setter.textSubDesc),
        Look.PriceButton(Place.BottomRight(240, 72).Offset(-28, 18), out uiPrice, OnPurchaseClick),
        Look.SoldOut(Place.BottomRight(240, 72).Offset(-28, 18)).ShownBy(out togglePurchased),
        Look.SoldOut(Place.BottomRight(240, 72).Offset(-28, 18)).ShownBy(out setter.toggleSoldOut),
        Look.Badge().As(out goFreeNoti),
    };
}
