public partial class UISkillGrowthElement : IWidget
{
    /// <summary>
    /// The description's insets of 68 and 36 leave room for the level's 64 on the left and the
    /// tick's 28 on the right.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISkillGrowthElement), Place.TopStrip(34))
    {
        this,
        Look.Caption(Place.LeftStrip(64), align: Align.Left).As(out textLevel),
        Look.Body(Place.Fill.Inset(68, 0, 36, 0), align: Align.Left).As(out textDesc),
        Look.Tick(Place.Right(28, 28)).As(out goUnLock),
    };
}
