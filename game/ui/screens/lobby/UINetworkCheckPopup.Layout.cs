public partial class UINetworkCheckPopup
{
    /// <summary>
    /// The only button calls OnRetryClick, which just closes the popup; nothing here tests the
    /// network again.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_Common_Caution),
            Look.Body(Place.TopStrip(0), LocalizeKey.Localize_Toast_9),
            Look.Buttons(Look.MainButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Confirm, OnRetryClick)),
        ]),
    ];
}
