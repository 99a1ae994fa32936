public partial class UISetterItemElement : IWidget
{
    /// <summary>
    /// No label is made for textName, so in this layout an item shows its picture, amount and stars
    /// but no name.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterItemElement), Place.TopLeft(104, 108))
    {
        this,
        Look.ItemSlot(Place.Fill).As("Back", out imagePanel).As("Picture", out imageIcon).As("Amount", out textAmount),
        Look.Element(Place.TopStrip(24).Offset(0, 6), out setterStar),
    };
}
