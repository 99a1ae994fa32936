public partial class UICreatureTags : IWidget
{
    /// <summary>
    /// The icon sticks out 6 to the left of its slot; the text begins behind it.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureTags), Place.Center(150, 36))
    {
        this,
        Look.Slot(),
        Look.Icon(Place.Left(38, 38).Offset(-6, 0)).As(out imageRoleIcon),
        Look.Number(Place.Fill.Inset(34, 2, 12, 4), color: Look.LightText).As(out textRole),
    };
}
