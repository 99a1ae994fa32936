public partial class UICommonPopup
{
    /// <summary>
    /// Refresh writes the texts and decides which buttons are seen, so each button is handed out
    /// twice, as text and as object. The close control calls OnClosePopup directly, which invokes
    /// none of the three answers.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(620,
        [
            Look.Header().As(out textTitle),
            Look.Body(Place.TopStrip(0)).As(out textMsg),
            Look.Buttons(
                Look.QuietButton(Place.Left(200, 72), clicked: OnAltClick).As(out textAlt).As(out goAlt),
                Look.QuietButton(Place.Left(200, 72), clicked: OnCancelClick).As(out textCancel).As(out goCancel),
                Look.MainButton(Place.Left(200, 72), clicked: OnConfirmClick).As(out textConfirm).As(out goConfirm)),
            Look.Close(OnClosePopup),
        ]),
    ];
}
