public partial class UICurrencyElementBase : IWidget
{
    /// <summary>
    /// Fills imageIcon and textAmount, which Initialize uses without a check, so this comes first.
    /// </summary>
    public virtual SceneObject Layout() => new(nameof(UICurrencyElementBase), Place.Left(160, 46))
    {
        this,
        Look.CurrencySlot(Place.Fill).As("Icon", out imageIcon).As("Number", out textAmount),
    };
}
