public partial class UIBossGuidePopup
{
    // As high as the rows are laid out.
    public float headerCellSize = 50, skillCellSize = 124, descCellSize = 60, advCellSize = 136;

    /// <summary>
    /// Building the tree also sets scroller, which Initialize and Refresh call into. Passing this
    /// makes the popup the list's source, so the three IListSource methods answer for its rows.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(940, 560).Offset(0, -16))
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Common_BossGuide),
            Look.List(Place.Fill.Inset(28, 94, 28, 30), this).As(out scroller),
            Look.Close(OnClosePopup),
        },
    ];
}
