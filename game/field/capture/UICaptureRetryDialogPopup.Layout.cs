using KOL.Vantor.Table;

public partial class UICaptureRetryDialogPopup
{
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new("Panel", Place.Center(620, 620).Offset(0, -20).AboutMiddle)
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Capture_Miss),
            Creature(),
            Look.Body(Place.BottomStrip(60).Inset(40, 0, 40, 0).Offset(0, 118), LocalizeKey.Localize_Capture_RetryDialogue_1),
            Look.QuietButton(Place.Bottom(240, 72).Offset(-135, 34), LocalizeKey.Localize_Common_Giveup, OnGiveUpClick).Named("GiveUp"),
            Look.PriceButton(Place.Bottom(240, 72).Offset(135, 34), "Currency_Gem", clicked: OnContinueClick).Named("Continue").As(out textGem),
        },
    ];

    SceneObject Creature()
    {
        uiCaptureRate = new UICaptureRate();
        var creature = uiCaptureRate.Layout();
        creature.RectTransform.Place = Place.Top(360, 320).Offset(0, -76).AboutMiddle;
        creature.Transform.LocalScale = new Vector3(0.82f);
        return creature;
    }
}
