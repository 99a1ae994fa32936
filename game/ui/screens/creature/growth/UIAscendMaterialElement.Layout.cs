public partial class UIAscendMaterialElement : IWidget
{
    /// <summary>
    /// OnRefresh fills the icon and the amount; a press on the cell opens the mixer popup through
    /// OnClickMixer.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIAscendMaterialElement), Place.Left(90, 54))
    {
        this,
        Look.Cell(),
        new ButtonEx { Clicked = OnClickMixer },
        Look.Icon(Place.Left(36, 36).Offset(6, 1)).As(out imageIcon),
        Look.Number(Place.Fill.Inset(44, 2, 6, 6)).As(out textAmount),
    };
}
