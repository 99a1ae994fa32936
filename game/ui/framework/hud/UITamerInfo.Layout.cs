public partial class UITamerInfo : IWidget
{
    /// <summary>
    /// Elements are made once, in the layout, so the row has this many places for boosts.
    /// </summary>
    const int MostBoosts = 3;

    /// <summary>
    /// The clear image gives the button the whole card to be touched on, as "Ground" is inset. The
    /// canvas starts without its own sorting, so its order counts only once Highlight turns that
    /// on. "Boosts" hangs outside the card, which is 276 wide: at 16 + 294 = 310 it lines up with
    /// the top bar's "CombatPower", and at 10 + 62 = 72 it begins 6 below that plate's end.
    /// </summary>
    public SceneObject Layout() => new("TamerInfo", Place.TopLeft(276, 84).Offset(16, -10).AboutMiddle)
    {
        this,
        new Canvas { SortingLayer = "UI", SortingOrder = BelowPopups, OwnSorting = false }.As(out canvas),
        new Image { Tint = Color.Clear },
        new ButtonEx { Clicked = OnMenuOpen },
        new SceneObject("Ground", Place.Fill.Inset(38, 8, 0, 8)) { Look.Slot() },
        Look.Number(Place.TopStrip(36).Inset(90, 0, 18, 0).Offset(0, -10), align: Align.Left, color: Look.LightText).Named("Nickname").As(out textNickname),
        Look.Gauge(Place.BottomStrip(26).Inset(84, 0, 14, 0).Offset(0, 13), Look.Calm).As("Fill", out imageExpFill).As("Outlined", out textExp),
        new SceneObject("Avatar", Place.Left(84, 84))
        {
            new Image { Sprite = Look.Art("Avatar"), TakesPointer = false },
            Look.Icon(Place.Fill.Inset(6)).As(out imageAvatar),
            new SceneObject("Level", Place.BottomLeft(40, 32).Offset(-6, -4))
            {
                new Image { Sprite = Look.Art("Button"), Tint = Look.Accent, TakesPointer = false },
                Look.Outlined(Place.Fill.Inset(2, 0, 2, 3), size: 20).As(out textLevel),
            },
        },
        new SceneObject("Boosts", Place.TopLeft(140, 40).Offset(294, -62))
        {
            new RowLayout { Spacing = 6, Align = Align.Left },
            Look.Elements(MostBoosts, out uiElements),
        },
        Look.Badge(BadgeType.TamerInfo),
    };
}
