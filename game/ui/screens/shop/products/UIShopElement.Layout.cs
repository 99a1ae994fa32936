public partial class UIShopElement : IWidget
{
    /// <summary>
    /// Also the part that the setter takes up in a wider element, at the left edge; the rest is
    /// free for More.
    /// </summary>
    protected const float CardWidth = 210, CardHeight = 310;

    /// <summary>
    /// Widens the element but not the setter's card: at 538, 328 remain beside it.
    /// </summary>
    protected virtual float Width => CardWidth;

    /// <summary>A card.</summary>
    public virtual SceneObject Layout() => new(GetType().Name, Place.Left(Width, CardHeight).AboutMiddle)
    {
        this,
        Look.Cell(),
        new ButtonEx { Clicked = OnPurchaseClick },
        Look.Element(Place.LeftStrip(CardWidth), out setter),
        Look.PriceButton(Place.Bottom(170, 62).Offset(0, 18), out uiPrice, OnPurchaseClick),
        More(),
        // Until it can be bought again.
        new SceneObject("SoldOut", Place.Fill) { Look.SoldOut(Place.Fill), Look.Outlined(Place.Bottom(170, 62).Offset(0, 18)).As(out setter.textResetLeftTime) }.ShownBy(out setter.toggleSoldOut),
        Look.Badge().As(out goFreeNoti),
    };

    /// <summary>What else is on it.</summary>
    protected virtual SceneObject[] More() => [];
}
