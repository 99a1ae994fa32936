public partial class UICreatureGrowthPopup
{
    /// <summary>
    /// The figure ends at 22 + 300 = 322 and the tabs begin at 300 + 36 = 336, so both move
    /// together when this changes.
    /// </summary>
    const float FigureWidth = 300;

    /// <summary>
    /// The creature's side has to be listed before the tabs: Page reads uiCreatureSelector and its
    /// uiSetterCreatureInfo, which exist only once those elements are built. The four tabs stand in
    /// the order of UICreatureGrowthNavSwitch.State.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(LocalizeKey.Localize_Common_Growth, null,
            new SceneObject("Creature", Place.LeftStrip(FigureWidth).Inset(0, 88, 0, 24).Offset(22, 0))
            {
                Look.Element(Place.Fill, out uiCreatureSelector),
                new SceneObject("Nobody", Place.Fill.Inset(0, 0, 0, 84)) { Look.Well(), Look.Title(Place.Fill.Inset(20), LocalizeKey.Localize_Growth_12, color: Look.SoftText) }.As(out objTempCreature),
                Look.IconButton(Place.BottomLeft(64, 62), "Lock", out togglerLock, OnBtnLock).Named("Lock").As(out objLock),
            },
            Look.Tabs(Place.Fill.Inset(FigureWidth + 36, 88, 22, 22), selector = new(),
                (LocalizeKey.Localize_Growth_1, Page<UICreatureGrowthNavPanelLevel>()),
                (LocalizeKey.Localize_Growth_2, Page<UICreatureGrowthNavPanelRank>()),
                (LocalizeKey.Localize_Growth_3, Page<UICreatureGrowthNavPanelSkill>()),
                (LocalizeKey.Localize_Growth_4, Page<UICreatureGrowthNavPanelAscend>()))).As("Close", out btnClose),
    ];

    /// <summary>What changes on a page shows at the creature beside it.</summary>
    T Page<T>() where T : UICreatureGrowthNavPanel, new() =>
        new() { uiCreatureSelector = uiCreatureSelector, skeletonSetter = uiCreatureSelector.uiSetterCreatureInfo.setterSkeleton };
}
