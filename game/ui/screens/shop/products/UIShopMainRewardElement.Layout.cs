public partial class UIShopMainRewardElement : IWidget
{
    /// <summary>
    /// The setter fills the whole cell; Initialize writes the reward to it.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIShopMainRewardElement), Place.Left(104, 108)) { this, Look.Element(Place.Fill, out setter) };
}
