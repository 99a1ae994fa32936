public partial class UIStatIncreaseDiffElement : IWidget
{
    /// <summary>
    /// ValueChange.Layout builds the three numbers and fills the labels; their area starts 42 from
    /// the left, clear of the 32 wide icon.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIStatIncreaseDiffElement), Place.TopStrip(36))
    {
        this,
        Look.Icon(Place.Left(32, 32)).As(out imageIcon),
        new SceneObject("Values", Place.Fill.Inset(42, 0, 0, 0)) { ValueChange.Layout(out textPrevValue, out textNextValue, out textDiffValue) },
    };
}
