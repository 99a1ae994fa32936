public partial class UISetterReward : IWidget
{
    /// <summary>
    /// The clear image shows nothing but gives the button the whole area to be pressed. Set has to
    /// run before the first press, since OnClick reads the Data that it stores.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterReward), Place.Left(130, 44))
    {
        this,
        new Image { Tint = Color.Clear },
        new ButtonEx { Clicked = OnClick },
        Look.Icon(Place.Left(44, 44)).As(out imageIcon),
        Look.Number(Place.Fill.Inset(50, 0, 0, 2), align: Align.Left).As(out textAmount),
    };
}
