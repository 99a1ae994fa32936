/// <summary>One thing.</summary>
public class UIShopDetailSinglePopup : UIShopProductPopup
{
    /// <summary>
    /// Its name is recorded as the reason for each purchase try, success or failure.
    /// </summary>
    protected override ShopPackageOpenState OpenState => ShopPackageOpenState.ClickInShop;

    /// <summary>
    /// Needs no list of rewards: the card, set in the base Refresh, stands for the one thing sold.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560, spacing: Spacing, content:
        [
            Look.Header(LocalizeKey.Localize_Common_Purchase),
            new SceneObject("Product", Place.TopStrip(230)) { new LayoutHint { Height = 230 }, Card(Place.Top(210, 310).Offset(0, 10)) },
            .. Buy(),
            Look.Close(OnBtnClosePopup),
        ]),
    ];
}
