public partial class UISetterStatValueChanged : IWidget
{
    /// <summary>
    /// ShownBy and As fill toggleUp, toggleDown and textStatValueChanged while the tree is built,
    /// so this has to run before Set. Both marks take the same place, as Set shows at most one.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterStatValueChanged), Place.Left(100, 32))
    {
        this,
        Mark("MarkUp", ColorIncrease).ShownBy(out toggleUp),
        Mark("MarkDown", ColorDecrease).ShownBy(out toggleDown),
        Look.Outlined(Place.Fill.Inset(28, 0, 0, 0), align: Align.Left, size: 22).As(out textStatValueChanged),
    };

    static SceneObject Mark(string sprite, Color color) => new(sprite, Place.Left(24, 24)) { new Image { Sprite = Look.Art(sprite), Tint = color, TakesPointer = false } };
}
