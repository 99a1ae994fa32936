public partial class UICreatureGrowthNavPanelRank
{
    /// <summary>
    /// Sets uiPrice and uiAscendStarElement through out arguments, so it has to run before
    /// OnRefresh uses them.
    /// </summary>
    public override SceneObject Layout() => Page("Currency_RankUp_000", Upgrade(LocalizeKey.Localize_Growth_2, out uiPrice, OnClickUpgrade),
    [
        Look.Number(Place.TopStrip(30), LocalizeKey.Localize_Growth_8, color: Look.SoftText),
        Look.Element(Place.TopStrip(28), out uiAscendStarElement),
        .. Slots(),
    ]);
}
