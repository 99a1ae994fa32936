public partial class UICreatureGrowthNavPanelLevel
{
    /// <summary>
    /// The out arguments set uiPrice, uiCreatureLv and textTotalExp here, and OnRefresh writes to
    /// them without a check.
    /// </summary>
    public override SceneObject Layout() => Page("Currency_ExpDrink_000", Upgrade(LocalizeKey.Localize_Growth_1, out uiPrice, OnClickUpgrade).Marked("Button_LevelUp"),
    [
        Look.Element(Place.TopStrip(34), out uiCreatureLv),
        Look.Number(Place.TopStrip(30), color: Look.SoftText).As(out textTotalExp),
        .. Slots(),
    ]);
}
