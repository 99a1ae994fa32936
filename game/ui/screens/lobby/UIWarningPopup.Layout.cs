public partial class UIWarningPopup
{
    /// <summary>
    /// No and Confirm only run the asker's callbacks and leave the popup open. The close button
    /// shuts it directly and runs neither.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_Common_Caution),
            Look.Body(Place.TopStrip(0)).As(out textMsg),
            Look.Buttons(
                Look.QuietButton(Place.Left(200, 72), LocalizeKey.Localize_Common_No, OnNoClick),
                Look.MainButton(Place.Left(200, 72), LocalizeKey.Localize_Common_Confirm, OnOkClick)),
            Look.Close(OnClosePopup),
        ]),
    ];
}
