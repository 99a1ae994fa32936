public partial class UISetterShopElement : IWidget
{
    /// <summary>For a card, with room for the price below. What covers the card when it is sold out belongs to the card.</summary>
    public SceneObject Layout() => new(nameof(UISetterShopElement), Place.Center(210, 310))
    {
        this,
        Look.Icon(Place.Top(110, 96).Offset(0, -20)).As(out imageThumbnail),
        Look.Outlined(Place.TopStrip(30).Inset(14, 0).Offset(0, -92), align: Align.Right).ShownBy(out toggleAmount).As(out textAmount),
        Look.Body(Place.TopStrip(56).Inset(12, 0).Offset(0, -124)).As(out textName),
        Look.Caption(Place.TopStrip(28).Inset(16, 0, 70, 0).Offset(0, -188), align: Align.Left, color: Look.Bad).As(out textExpireLeftTime).ShownBy(out toggleTimeLimit),
        Look.Caption(Place.TopStrip(28).Inset(16, 0, 70, 0).Offset(0, -188), align: Align.Left).As(out textResetDesc).HiddenBy(toggleTimeLimit),
        Look.Caption(Place.TopStrip(28).Inset(16, 0).Offset(0, -188), align: Align.Right).ShownBy(out toggleLimit).As(out textPurchaseLimit),
        Look.Element(Place.TopLeft(140, 36).Offset(0, 10), out label),
    };
}
