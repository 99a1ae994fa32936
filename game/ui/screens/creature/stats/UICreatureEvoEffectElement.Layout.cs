public partial class UICreatureEvoEffectElement : IWidget
{
    /// <summary>
    /// Stat and skill fill the same area, so only one may be active at a time; Show in the other
    /// half of the class sees to that.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureEvoEffectElement), Place.Left(120, 64))
    {
        this,
        new SceneObject("Stat", Place.Fill)
        {
            Look.Icon(Place.Left(36, 36)).As(out iconStat),
            Look.Number(Place.Fill.Inset(42, 0, 0, 0), align: Align.Left).As(out textStat),
        }.As(out goStat),
        new SceneObject("Skill", Place.Fill) { Look.Icon(Place.Center(60, 60)).As(out iconSkill) }.As(out goSkill),
    };
}
