public partial class UICreatureBaseElement : IWidget
{
    /// <summary>
    /// Fills the three images that Refresh draws into, so the tree must be built before Initialize
    /// is called.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureBaseElement), Place.TopLeft(84, 88).AboutMiddle)
    {
        this,
        new Image { NeedsSprite = true }.As(out imagePanel),
        new ButtonEx { Clicked = OnClick },
        Look.Icon(Place.Fill.Inset(8, 8, 8, 12)).As(out imageIcon),
        Look.Icon(Place.TopLeft(32, 32).Offset(-6, 6)).As(out imageElement),
    };
}
