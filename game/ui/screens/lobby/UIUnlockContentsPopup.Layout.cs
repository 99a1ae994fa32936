public partial class UIUnlockContentsPopup
{
    /// <summary>
    /// As many lines as are ever built. Unlike UIRewardPopup, this popup adds none later, so a
    /// table row with more than four pairs needs a higher number here.
    /// </summary>
    const int MostLines = 4;

    /// <summary>
    /// Title, picture and lines are empty until Refresh fills them through the fields set here.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(640,
        [
            Look.Header().As(out textTitle),
            new SceneObject("Picture", Place.TopStrip(150)) { new Image { KeepsShape = true, TakesPointer = false }.As(out imageThumbnail) },
            new SceneObject("Lines", Place.TopStrip(0))
            {
                new ColumnLayout { Spacing = 8 },
                Look.Elements(MostLines, out uiElements),
            },
            Look.Buttons(
                Look.QuietButton(Place.Left(200, 72), LocalizeKey.Localize_UnlockPopup_Later, OnSkipClick),
                Look.MainButton(Place.Left(200, 72), LocalizeKey.Localize_UnlockPopup_Go, OnGoToContentClick)),
        ], spacing: 20),
    ];
}
