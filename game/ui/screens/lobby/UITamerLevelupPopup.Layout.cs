public partial class UITamerLevelupPopup
{
    /// <summary>The old level is seen for a moment before the new one takes its place.</summary>
    const float Changes = 0.7f, Settled = 1.6f;

    /// <summary>
    /// The clip on Rise drives the popup: its first event reaches RefreshTamerLevel through the
    /// proxy, its second StartAutoClose. Player and proxy sit on the same object, above Rays and
    /// Star, which the clip moves by name. The level text lies inside Star and so grows and shrinks
    /// with it. The time gauge is switched off in Initialize and appears only when StartAutoClose
    /// runs.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(540, 510))
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Common_LevelUp_Name),
            new SceneObject("Rise", Place.Top(0, 0).Offset(0, -160))
            {
                new AnimationEventProxy { onAnimationStart = RefreshTamerLevel, onAnimationEnd = StartAutoClose },
                new ClipPlayer { Unscaled = true, Default = Rise() },
                new SceneObject("Rays", Place.Center(260, 260)) { new Image { Sprite = Look.Art("Rays"), Tint = Look.Accent.WithAlpha(0.5f), TakesPointer = false } },
                new SceneObject("Star", Place.Center(150, 150)) { new Image { Sprite = Look.Art("Star"), KeepsShape = true, TakesPointer = false }, Look.Outlined(Place.Center(120, 60).Offset(0, -6), size: 46).As(out textLevel) },
            },
            Gain(-268, "Currency_Energy", Look.Number(Place.Fill.Inset(70, 0, 130, 2), LocalizeKey.Localize_Common_LevelUp_EnergyMax, Align.Left), out textEnergyMax),
            Gain(-326, "Currency_Gem", Look.Number(Place.Fill.Inset(70, 0, 130, 2), align: Align.Left).As(out textRewardName), out textGemAmount),
            Look.MainButton(Place.Bottom(260, 70).Offset(0, 44), LocalizeKey.Localize_Common_Confirm, OnClaimClick),
            new SceneObject("Time", Place.BottomStrip(14).Inset(150, 0).Offset(0, 20))
            {
                new Image { Sprite = Look.Art("Gauge"), TakesPointer = false },
                new SceneObject("Fill", Place.Fill.Inset(3)) { new Image { Sprite = Look.Art("GaugeFill"), Tint = Look.Accent, Fill = ImageFill.FromLeft, FillAmount = 0, TakesPointer = false }.As(out imageProgress) },
            }.As(out goAutoCloseProgress),
        },
    ];

    /// <summary>
    /// One row of what the level brings. The caller builds the name, because one is a fixed text
    /// and the other a field that Refresh fills. Names keep 130 free on the right, just what the
    /// amount takes with 110 and its offset of 20. Rows are 50 high, so the step from -268 to -326
    /// leaves a gap of 8.
    /// </summary>
    static SceneObject Gain(float y, string icon, SceneObject name, out UI.UIText amount) => new("Gain", Place.TopStrip(50).Inset(60, 0).Offset(0, y))
    {
        Look.Well(),
        Look.Icon(Place.Left(40, 40).Offset(16, 0), icon),
        name,
        Look.Number(Place.Right(110, 46).Offset(-20, 0), align: Align.Right).As(out amount),
    };

    /// <summary>
    /// The star pops up by 0.35, rests until 0.6 and is at its smallest at 0.7, the moment the
    /// number changes. It then swells to 1.15 at 1.05 and settles at 1.6. The names given to Child
    /// must match those in Layout.
    /// </summary>
    static Clip Rise() => new Clip("Rise")
        .Child("Rays").Ease(Ease.Linear).Rotation((0, 0), (Settled, 60))
        .Child("Star").Ease(Ease.OutBack).Scale((0, 0.3f), (0.35f, 1), (Changes - 0.1f, 1), (Changes, 0.6f), (Changes + 0.35f, 1.15f), (Settled, 1))
        .Event(Changes, nameof(AnimationEventProxy.OnStart))
        .Event(Settled, nameof(AnimationEventProxy.OnEnd));
}
