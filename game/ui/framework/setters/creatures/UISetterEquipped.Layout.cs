public partial class UISetterEquipped : IWidget
{
    /// <summary>
    /// The toggler governs the inner mark and not the root, so the setter's own object stays active
    /// while the mark is hidden.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterEquipped), Place.Center(48, 48))
    {
        this,
        new SceneObject("Mark", Place.Fill)
        {
            new Image { Sprite = Look.Art("Button"), Tint = Look.Good, TakesPointer = false },
            Look.Icon(Place.Fill.Inset(7, 5, 7, 9), "Check"),
        }.ShownBy(out toggler),
    };
}
