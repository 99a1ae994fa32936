public partial class UISkillGrowthElement : IWidget
{
    public SceneObject Layout() => new(nameof(UISkillGrowthElement), Place.TopStrip(34))
    {
        this,
        Look.Caption(Place.LeftStrip(64), align: Align.Left).As(out textLevel),
        Look.Body(Place.Fill.Inset(68, 0, 36, 0), align: Align.Left).As(out textDesc),
        new SceneObject("Reached", Place.Right(28, 28)) { new Image { Sprite = Look.Art("Check"), Tint = Look.Good, TakesPointer = false } }.As(out goUnLock),
    };
}
