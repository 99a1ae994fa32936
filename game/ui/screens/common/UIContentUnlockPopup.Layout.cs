public partial class UIContentUnlockPopup
{
    /// <summary>
    /// The texts are fixed, so no field is assigned. The button and the close control both just
    /// call OnClosePopup; neither leads to the new content.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_Common_UnlockContent),
            Look.Body(Place.TopStrip(0), LocalizeKey.Localize_Common_UnlockContent_Desc),
            Look.Buttons(Look.MainButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
            Look.Close(OnClosePopup),
        ]),
    ];
}
