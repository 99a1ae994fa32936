public partial class UIOptionPopup
{
    /// <summary>
    /// The out arguments and As fill the fields that Initialize and Refresh use without a null
    /// test, so the layout has to be built before them. The settings keep 116 free at the bottom,
    /// because the version line reaches up to 70 + 30 = 100 and the id lies below it.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(620, 560))
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Setting_6),
            new SceneObject("Settings", Place.Fill.Inset(28, 96, 28, 116))
            {
                new ColumnLayout { Spacing = 10, Heights = Sizing.Fill },
                SettingRows.Layout(out uiToggleMusic, out uiToggleSound, out uiToggleVibration, out textLanguage),
            },
            SettingRows.Version(Place.BottomLeft(360, 30).Offset(40, 70), out textVersion),
            Look.TextButton(Place.BottomLeft(360, 30).Offset(40, 38), OnUidClick, align: Align.Left).As(out textUid),
            Look.QuietButton(Place.BottomRight(170, 62).Offset(-36, 34), LocalizeKey.Localize_Setting_7, OnPromotionClick).As(out goPromotion),
            Look.Close(OnClosePopup),
        },
    ];
}
