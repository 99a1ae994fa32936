public partial class UIShopPackageRewardGroup : IWidget
{
    /// <summary>
    /// Three main elements of 104 with two gaps of 14 take 340 of the 420. Rewards beyond these
    /// counts have no element.
    /// </summary>
    const int MostMain = 3, MostSub = 5;

    public SceneObject Layout() => new(nameof(UIShopPackageRewardGroup), Place.Center(420, 200))
    {
        this,
        new SceneObject("Main", Place.TopStrip(108)) { new RowLayout { Spacing = 14, Align = Align.Center }, Look.Elements(MostMain, out mainElements) },
        new SceneObject("Sub", Place.BottomStrip(79)) { new RowLayout { Spacing = 10, Align = Align.Center }, Look.Elements(MostSub, out subElements) },
    };
}
