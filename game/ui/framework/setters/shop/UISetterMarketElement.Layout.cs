public partial class UISetterMarketElement : IWidget
{
    /// <summary>Around the picture of the goods, 108 high, that stands in the middle.</summary>
    public SceneObject Layout() => new(nameof(UISetterMarketElement), Place.Center(170, 200))
    {
        this,
        Look.Body(Place.TopStrip(32)).As(out textName),
        Look.Element(Place.Bottom(130, 36), out label),
        Look.SoldOut(Place.Center(108, 112)).ShownBy(out toggleSoldOut),
    };
}
