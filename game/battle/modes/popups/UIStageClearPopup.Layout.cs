public partial class UIStageClearPopup
{
    /// <summary>
    /// All of it is fixed here, since this popup takes no parameter; Confirm does nothing but close
    /// it.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(540,
        [
            Look.Header(LocalizeKey.Localize_Common_BattleResult_Win),
            Look.Icon(Place.TopStrip(130), "Menu_Challenge"),
            Look.Buttons(Look.MainButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ]),
    ];
}
