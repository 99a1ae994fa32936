using KOL.Vantor.Table;

public partial class UINetworkCheckPopup
{
    public static SceneObject Layout()
    {
        var popup = new UINetworkCheckPopup();
        return new SceneObject(nameof(UINetworkCheckPopup), Place.Fill)
        {
            popup,
            Look.Shade(),
            new SceneObject("Panel", Place.Center(560, 250))
            {
                Look.Panel(),
                Look.Body(Place.Fill.Inset(44, 36, 44, 116), LocalizeKey.Localize_Toast_9),
                Look.MainButton(Place.Bottom(240, 72).Offset(0, 30), "Localize_Common_Confirm", popup.OnRetryClick),
            },
        };
    }
}
