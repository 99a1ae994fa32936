public partial class UISetterCreatureSkill : IWidget
{
    /// <summary>
    /// Name and description start at 90, 14 beyond the picture's 76, and the description begins at
    /// 34, just below the name's 32.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterCreatureSkill), Place.TopStrip(110))
    {
        this,
        Look.Icon(Place.TopLeft(76, 76)).As(out imageIcon),
        Look.Number(Place.TopStrip(32).Inset(90, 0, 0, 0), align: Align.Left).As(out textName),
        Look.Caption(Place.Fill.Inset(90, 34, 0, 0), align: Align.TopLeft).As(out textDesc),
    };
}
