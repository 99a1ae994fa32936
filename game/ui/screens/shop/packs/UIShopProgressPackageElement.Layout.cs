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
        new SceneObject("Words", WordsPlace(hasGuide: true))
        {
            Look.Body(Place.TopStrip(50), align: Align.Left).As(out setter.textDesc),
            Look.Caption(Place.BottomStrip(28), align: Align.Left).As(out setter.textSubDesc),
        }.As(out rectWords),
        Look.PriceButton(Place.BottomRight(240, 72).Offset(-28, 18), out uiPrice, OnPurchaseClick),
        Look.SoldOut(Place.BottomRight(240, 72).Offset(-28, 18)).ShownBy(out togglePurchased),
        Look.SoldOut(Place.BottomRight(240, 72).Offset(-28, 18)).ShownBy(out setter.toggleSoldOut),
        Look.Badge().As(out goFreeNoti),
    };

    /// <summary>Beside the guide, where there is one.</summary>
    static Place WordsPlace(bool hasGuide) => Place.BottomStrip(78).Inset(hasGuide ? 104 : 28, 0, 276, 0).Offset(0, 14);
}
