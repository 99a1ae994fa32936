public static partial class Look
{
    /// <summary>Says that something waits here, at the top right of its parent.</summary>
    public static SceneObject Badge() => new SceneObject("Badge", Place.TopRight(30, 30).Offset(8, 8)) { new Image { Sprite = Art("Badge"), TakesPointer = false } }.StandsFree();

    /// <summary>Is there as long as something waits.</summary>
    public static SceneObject Badge(BadgeType type)
    {
        var dot = Badge();
        return new SceneObject("Badges", Place.Fill) { new UINotificationBadge { badgeType = type, uiObject = dot }, dot }.StandsFree();
    }

    /// <summary>Over what is closed still.</summary>
    public static SceneObject Lock(Place place) => Icon(place, "Lock").Named("Lock");

    /// <summary>What is chosen or done, on light ground. On dark ground the icon "Check" says it.</summary>
    public static SceneObject Tick(Place place) => new("Tick", place) { new Image { Sprite = Art("Check"), Tint = GoodText, KeepsShape = true, TakesPointer = false } };

    /// <summary>Stands between a value before and after it has grown.</summary>
    public static SceneObject Grown(Place place) => new("Grown", place) { new Image { Sprite = Art("MarkUp"), Tint = Good, TakesPointer = false } };

    /// <summary>The same with how much waits.</summary>
    public static SceneObject CountBadge(string count = null) => new SceneObject("Badge", Place.TopRight(38, 34).Offset(10, 10))
    {
        new Image { Sprite = Art("Badge"), TakesPointer = false },
        Number(Place.Fill.Inset(6, 2, 6, 4), count, color: Color.White),
    }.StandsFree();

    /// <summary>Lies over what can't be had again for now.</summary>
    public static SceneObject SoldOut(Place place) => new("SoldOut", place)
    {
        new Image { Sprite = Art("Cell"), Tint = Ink.WithAlpha(0.6f), TakesPointer = false },
        Icon(Place.Center(64, 64), "Check"),
    };

    /// <summary>Fills from the left by the FillAmount of its image "Fill".</summary>
    public static SceneObject Gauge(Place place, Color color, float part = 1, string key = null) => new("Gauge", place)
    {
        new Image { Sprite = Art("Gauge"), TakesPointer = false },
        new SceneObject("Fill", Place.Fill.Inset(4)) { new Image { Sprite = Art("GaugeFill"), Tint = color, Fill = ImageFill.FromLeft, FillAmount = part, TakesPointer = false } },
        Outlined(Place.Fill.Inset(12, 0, 12, 2), key, size: 20),
    };

    /// <summary>How much the player has of something.</summary>
    public static SceneObject CurrencySlot(Place place, string icon = null, string key = null, Action clickedMore = null) => new("CurrencySlot", place)
    {
        new Image { Sprite = Art("Slot") },
        Icon(Place.Left(52, 52).Offset(-10, 0), icon),
        Number(Place.Fill.Inset(44, 2, clickedMore is null ? 18 : 44, 4), key, Align.Right, LightText),
        clickedMore is null ? null : Plus(Place.Right(36, 36).Offset(-8, 0), clickedMore),
    };

    /// <summary>Beside what there could be more of.</summary>
    public static SceneObject Plus(Place place, Action clicked) => Button("More", "Plus", place, clicked);
}
