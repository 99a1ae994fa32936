using KOL.Vantor.Table;

public partial class UICreatureInfoMiniBasePopup
{
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new("Panel", Place.Center(560, 650).AboutMiddle)
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Common_Claimed),
            Look.Element(Place.Top(460, 430).Offset(0, -98), out setter),
            Look.MainButton(Place.Bottom(240, 72).Offset(0, 28), LocalizeKey.Localize_Common_Confirm, OnCloseClick),
            Look.Close(OnCloseClick),
        },
    ];
}
