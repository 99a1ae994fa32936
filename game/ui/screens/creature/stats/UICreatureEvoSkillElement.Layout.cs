public partial class UICreatureEvoSkillElement : IWidget
{
    /// <summary>
    /// The lock overlaps the icon's right edge: it begins at 44, while the icon reaches from 4 to
    /// 72. Stars begin at 84.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureEvoSkillElement), Place.TopStrip(76))
    {
        this,
        Look.Icon(Place.Left(68, 68).Offset(4, 0)).As(out imageIcon),
        Look.Lock(Place.Left(34, 38).Offset(44, 16)).As(out goLock),
        Look.Element(Place.Left(80, 40).Offset(84, 0), out uiEvoStar),
        Look.Body(Place.Fill.Inset(172, 2, 8, 2), align: Align.Left).As(out textDesc),
    };
}
