public partial class UICreatureStatDetailPopup
{
    /// <summary>
    /// Shared by neighbours that must fit together: the figure column is 300 wide, and the details
    /// start at 344, which is its offset of 24, its width and a gap of 20.
    /// </summary>
    const float FigureWidth = 300, StonesHeight = 112;

    /// <summary>
    /// The two wells end 122 above the bottom of the details, leaving 112 for the row of stones and
    /// a gap of 10. Likewise the left well keeps 380 free for the right one, which is 370 wide.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(LocalizeKey.Localize_Common_TotalStats, OnClosePopup,
            new SceneObject("Figure", Place.LeftStrip(FigureWidth).Inset(0, 92, 0, 24).Offset(24, 0))
            {
                Look.Element(Place.TopStrip(268), out creatureInfo),
                Look.Element(Place.TopStrip(24).Offset(0, -276), out uIAscendStar),
                Look.Element(Place.Bottom(126, 132).Offset(0, 14), out creatureElement),
            },
            new SceneObject("Details", Place.Fill.Inset(FigureWidth + 44, 92, 24, 24))
            {
                new SceneObject("Where", Place.Fill.Inset(0, 0, 380, StonesHeight + 10)) { Look.Well(), Look.Element(Place.Fill.Inset(18, 10), out creatureStats) },
                new SceneObject("All", Place.RightStrip(370).Inset(0, 0, 0, StonesHeight + 10)) { Look.Well(), Look.Element(Place.Fill.Inset(18, 12, 10, 8), out totalStats) },
                InARow(Look.Element(Place.BottomStrip(StonesHeight), out creatureArtifacts)),
            }),
    ];

    /// <summary>To be looked at: a press would choose a stone in the screen below.</summary>
    static SceneObject InARow(SceneObject stones)
    {
        stones.Add(new CanvasGroup { TakesInput = false });
        // Reshapes the grid that the element brings along: nine cells of 88 with eight gaps of 8
        // make a row 856 wide.
        var grid = stones.Get<GridLayout>();
        (grid.CellSize, grid.Spacing, grid.Columns) = (new Vector2(88, 92), new Vector2(8, 0), 9);
        return stones;
    }
}
