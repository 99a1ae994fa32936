public partial class UITitlePopup
{
    const string NameOfTheGame = "Vantor";

    /// <summary>
    /// Set on construction, so the back key is already without effect when the popup opens.
    /// </summary>
    public UITitlePopup() => SupportsBackKey = false;

    /// <summary>
    /// The percentage is laid over the gauge, so it has to come after it. SetProgress drives both,
    /// the gauge through its Fill image.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Outlined(Place.Top(900, 160).Offset(0, -48), NameOfTheGame, size: 124),
        Look.Outlined(Place.Bottom(620, 36).Offset(0, 76)).As(out textLoading),
        Look.Gauge(Place.Bottom(620, 36).Offset(0, 32), Look.Accent).As("Fill", out imageProgress),
        Look.Outlined(Place.Bottom(620, 36).Offset(0, 34), size: 20).As(out textProgress),
        Look.Outlined(Place.BottomRight(200, 30).Offset(-20, 12), align: Align.Right, size: 18).As(out textVersion),
    ];
}
