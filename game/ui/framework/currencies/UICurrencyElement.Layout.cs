public partial class UICurrencyElement
{
    /// <summary>
    /// Icon is looked up twice: as the image that shows the currency and as the place where flying
    /// icons land.
    /// </summary>
    public override SceneObject Layout() => new(nameof(UICurrencyElement), Place.Left(184, 46))
    {
        this,
        new Canvas { SortingLayer = "UI" }.As(out canvas),
        Look.CurrencySlot(Place.Fill, clickedMore: OnClickPurchase)
            .As("Icon", out imageIcon).As("Icon", out offsetDest).As("Number", out textAmount).As("More", out objPurchase),
    };
}
