public partial class UITimeOverPopup
{
    /// <summary>
    /// Confirm closes it through OnClosePopup, just as CloseInTime does in a series, so the player
    /// needn't wait there.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(540,
        [
            Look.Header(LocalizeKey.Localize_Common_TimeOver_Name),
            Look.Icon(Place.TopStrip(110), "Img_Icon_Time"),
            Look.Body(Place.TopStrip(0), LocalizeKey.Localize_Common_TimeOver_Desc),
            Look.Buttons(Look.MainButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ]),
    ];
}
