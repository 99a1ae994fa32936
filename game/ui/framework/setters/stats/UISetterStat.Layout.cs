public partial class UISetterStat : IWidget
{
    /// <summary>
    /// The name takes 70 of the 170, which leaves 100 for the value.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterStat), Place.Left(170, 32))
    {
        this,
        Look.Caption(Place.LeftStrip(70), align: Align.Left).As(out textStatType),
        Look.Number(Place.Fill.Inset(70, 0, 0, 0), align: Align.Right).As(out textStatValue),
    };
}
