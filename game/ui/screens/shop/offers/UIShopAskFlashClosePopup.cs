/// <summary>
/// Asks for confirmation before the popup behind it is closed. The param carries that popup's close
/// action: confirming runs it and then closes this dialog, while cancelling closes this dialog
/// alone and leaves the other popup open.
/// </summary>
public class UIShopAskFlashClosePopupParam(Action onClosePopup)
{
    public Action OnClosePopup = onClosePopup;
}

/// <summary>Some offers don't come back.</summary>
public class UIShopAskFlashClosePopup : BaseUIPopup<UIShopAskFlashClosePopupParam>
{
    public void OnConfirm()
    {
        // A missing param or action is passed over, and the dialog still closes itself.
        Param?.OnClosePopup?.Invoke();
        OnClosePopup();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_Common_Caution),
            Look.Body(Place.TopStrip(0), LocalizeKey.Localize_ShopFlash_Close),
            Look.Buttons(
                Look.QuietButton(Place.Left(220, 72), LocalizeKey.Localize_Common_Cancel, OnClosePopup),
                Look.MainButton(Place.Left(220, 72), LocalizeKey.Localize_Common_Confirm, OnConfirm)),
        ]),
    ];
}
