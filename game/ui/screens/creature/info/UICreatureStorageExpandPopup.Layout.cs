public partial class UICreatureStorageExpandPopup
{
    /// <summary>
    /// Fills the fields that Refresh writes to: textRoom for the room now and after buying, and a
    /// price on each button. Both buttons buy the same step and differ only in the price.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_SlotExpand_1),
            Look.Body(Place.TopStrip(0), LocalizeKey.Localize_SlotExpand_2),
            Look.Title(Place.TopStrip(46)).As(out textRoom),
            Look.Buttons(
                Look.PriceButton(Place.Left(230, 76), out goldPrice, OnBtnGoldPrice),
                Look.PriceButton(Place.Left(230, 76), out gemPrice, OnBtnGemPrice)),
            Look.Close(OnClosePopup),
        ]),
    ];
}
