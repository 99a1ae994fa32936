/// <summary>Says that there is something to celebrate.</summary>
public class UIPackagePromotionPopup : BaseUIPopup
{
    /// <summary>
    /// The button only closes the popup: nothing is bought or claimed here, so it needs no
    /// parameter, no Refresh and no Release of its own.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_ShopSection_1),
            Look.Body(Place.TopStrip(0), LocalizeKey.Localize_Shop_Promotion),
            Look.Buttons(Look.MainButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ]),
    ];
}
