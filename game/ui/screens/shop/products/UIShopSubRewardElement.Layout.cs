public partial class UIShopSubRewardElement : IWidget
{
    /// <summary>
    /// itemElement is created here, so Layout must run before Initialize or Release.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIShopSubRewardElement), Place.Left(76, 79)) { this, Look.Element(Place.Fill, out itemElement) };
}
