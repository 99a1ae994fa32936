public partial class UIPvPUserPopup
{
    /// <summary>
    /// How many elements are built, and so how many opponents can be seen at once.
    /// </summary>
    const int Most = 20;

    /// <summary>
    /// The cell size of the grid repeats the size in UIPvPUserElement.Layout, so change both
    /// together. The strip of opponents begins with no height and gets it from FitContent, which
    /// leaves the width alone. The four buttons take 4 × 212 + 3 × 14 = 890 of the 900 given to
    /// them; a fifth would need more room.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(LocalizeKey.Localize_ContentName_Arena, OnClosePopup,
            Look.Scroll(Place.Fill.Inset(24, 90, 24, 104), new SceneObject("Opponents", Place.TopStrip(0))
            {
                new FitContent { Width = false },
                new GridLayout { CellSize = new Vector2(208, 244), Spacing = new Vector2(14, 14), Align = Align.Top },
                Look.Elements(Most, out uiElements),
            }),
            Look.Caption(Place.BottomLeft(230, 60).Offset(34, 26), LocalizeKey.Localize_Arena_Loading, Align.Left).As(out goLoading),
            new SceneObject("Buttons", Place.BottomRight(900, 66).Offset(-26, 22))
            {
                new RowLayout { Spacing = 14, Align = Align.Right },
                Look.QuietButton(Place.Left(212, 66), LocalizeKey.Localize_Arena_Refresh, OnRefreshClick).Named("Refresh"),
                Look.QuietButton(Place.Left(212, 66), LocalizeKey.Localize_Rename_Tab_2, OnRenameClick).Named("Rename"),
                Look.QuietButton(Place.Left(212, 66), LocalizeKey.Localize_Arena_Ranking, OnRankingClick).Named("Ranking"),
                Look.QuietButton(Place.Left(212, 66), LocalizeKey.Localize_Arena_Upload, OnWriteClick).Named("Upload"),
            }),
    ];
}
