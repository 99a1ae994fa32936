public partial class UISetterStatBonous : IWidget
{
    /// <summary>
    /// The text's colour isn't fixed here: Set passes it along with each bonus.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterStatBonous), Place.Left(80, 32))
    {
        this,
        Look.Outlined(Place.Fill, align: Align.Left, size: 22).As(out textStatBonus),
    };
}
