public partial class UITopBar : IWidget
{
    /// <summary>
    /// The card's component is kept in uiTamerInfo while its layout is built, because the event
    /// handlers call it directly. There are four slots, and SetCurrencyState goes by the slots, so
    /// a longer set is cut off. The width of 784 leaves each slot (784 - 3 * 16) / 4 = 184.
    /// </summary>
    public SceneObject Layout() => new SceneObject("TopBar", Place.TopStrip(90))
    {
        this,
        (uiTamerInfo = new UITamerInfo()).Layout(),
        new SceneObject("CombatPower", Place.TopLeft(150, 46).Offset(310, -20))
        {
            new Image { Sprite = Look.Art("Slot") },
            Look.Icon(Place.Left(44, 44).Offset(-8, 0), "Img_Icon_Stat_Atk"),
            Look.Number(Place.Fill.Inset(40, 2, 16, 4), color: Look.LightText).As(out textCombatPower),
        },
        new SceneObject("Currencies", Place.TopRight(784, 46).Offset(-24, -20))
        {
            new RowLayout { Spacing = 16, Align = Align.Right },
            Look.Elements(4, out uiElements),
        },
    }.As(out goTopBar);
}
