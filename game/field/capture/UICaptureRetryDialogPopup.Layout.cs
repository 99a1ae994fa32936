public partial class UICaptureRetryDialogPopup
{
    /// <summary>
    /// Catches the two parts that Refresh fills: the creature with its gauge, shown at 0.82 of its
    /// size, and the price text on the Continue button. Both must exist before Initialize runs,
    /// because it ends in Refresh.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new("Panel", Place.Center(620, 620).Offset(0, -20).AboutMiddle)
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Capture_Miss),
            Look.Element(Place.Top(360, 320).Offset(0, -76).AboutMiddle, out uiCaptureRate).Scaled(0.82f),
            Look.Body(Place.BottomStrip(60).Inset(40, 0).Offset(0, 118), LocalizeKey.Localize_Capture_RetryDialogue_1),
            Look.QuietButton(Place.Bottom(240, 72).Offset(-135, 34), LocalizeKey.Localize_Common_Giveup, OnGiveUpClick).Named("GiveUp"),
            Look.PriceButton(Place.Bottom(240, 72).Offset(135, 34), "Currency_Gem", clicked: OnContinueClick).Named("Continue").As(out textGem),
        },
    ];
}
