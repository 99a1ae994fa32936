public partial class UINetworkCheckPopup
{
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new("Panel", Place.Center(560, 250))
        {
            Look.Panel(),
            Look.Body(Place.Fill.Inset(44, 36, 44, 116), LocalizeKey.Localize_Toast_9),
            Look.MainButton(Place.Bottom(240, 72).Offset(0, 30), LocalizeKey.Localize_Common_Confirm, OnRetryClick),
        },
    ];
}
