/// <summary>
/// Shows a dialog with a caution header, a failure text and one confirm button that closes it; the
/// parameter type carries no data and only fills the generic base.
/// </summary>
public class UIFailedPopupParam;

/// <summary>Something has not worked.</summary>
public class UIFailedPopup : BaseUIPopup<UIFailedPopupParam>
{
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(520,
        [
            Look.Header(LocalizeKey.Localize_Common_Caution),
            Look.Body(Place.TopStrip(0), LocalizeKey.Localize_Dungeon_Failed),
            Look.Buttons(Look.MainButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ]),
    ];
}
