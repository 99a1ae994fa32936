public partial class UIShopProgressPackageElement
{
    /// <summary>As wide as a page of the shop.</summary>
    public override SceneObject Layout() => new(nameof(UIShopProgressPackageElement), Place.Center(720, CardHeight))
    {
        this,
        Look.Cell(),
        Look.Element(Place.LeftStrip(CardWidth).Offset(10, 0), out setter),
        Look.Element(Place.TopRight(420, 190).Offset(-28, -14), out rewardGroup),
        Look.IconButton(Place.BottomLeft(62, 62).Offset(28, 20), "Icon_Unknown", OnClickGuidePopup),
        Look.PriceButton(Place.BottomRight(240, 72).Offset(-28, 18), out uiPrice, OnPurchaseClick),
        Look.SoldOut(Place.BottomRight(240, 72).Offset(-28, 18)).ShownBy(out togglePurchased),
        Look.Badge().As(out goFreeNoti),
    };
}
