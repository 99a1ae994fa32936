/// <summary>
/// Explains the chest's contents in a dialog of fixed localized texts, with one button wired
/// straight to OnClosePopup, so there is no state to refresh and no parameter to read.
/// </summary>
public class UIIdleRewardInstantGetPopupParam;

/// <summary>Says what the chest is filled with.</summary>
public class UIIdleRewardInstantGetPopup : BaseUIPopup<UIIdleRewardInstantGetPopupParam>
{
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.IdleReward_RateInfoName),
            Look.Body(Place.TopStrip(0), LocalizeKey.IdleReward_RateInfoDesc),
            Look.Buttons(Look.MainButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ]),
    ];
}
