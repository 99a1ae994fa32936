public partial class UIContentUnlockPopup
{
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(560, 300))
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Common_UnlockContent),
            Look.Body(Place.Fill.Inset(40, 92, 40, 112), LocalizeKey.Localize_Common_UnlockContent_Desc),
            Look.MainButton(Place.Bottom(240, 72).Offset(0, 32), LocalizeKey.Localize_Common_Confirm, OnClosePopup),
            Look.Close(OnClosePopup),
        },
    ];
}
