public partial class UIDetailPrice : IWidget
{
    /// <summary>
    /// The inset of 40 leaves room for the icon of 34 and a gap of 6.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIDetailPrice), Place.Left(150, 36))
    {
        this,
        Look.Icon(Place.Left(34, 34)).As(out imageIcon),
        Look.Number(Place.Fill.Inset(40, 0, 0, 0), align: Align.Left).As(out textPrice),
    };
}
