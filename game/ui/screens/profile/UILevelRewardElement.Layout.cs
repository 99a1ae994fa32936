public partial class UILevelRewardElement : IWidget
{
    public static readonly Vector2 Size = new(178, 238);

    public SceneObject Layout() => new(nameof(UILevelRewardElement), Place.TopLeft(Size.X, Size.Y))
    {
        this,
        Look.Cell(),
        new SceneObject("Reached", Place.Fill) { Look.ChosenCell() }.ShownBy(out toggleComplete),
        new SceneObject("Level", Place.TopStrip(34).Offset(0, -12))
        {
            new RowLayout { Spacing = 6, Align = Align.Center, Widths = Sizing.Preferred },
            Look.Caption(Place.Left(0, 34), LocalizeKey.Localize_PlayerInfo_Tab_7),
            Look.Number(Place.Left(0, 34)).As(out textLevel),
        },
        Look.Element(Place.Top(104, 108).Offset(0, -50), out uiItemElement),
        new SceneObject("Dim", Place.Fill.Inset(4)) { new Image { Sprite = Look.Art("Cell"), Tint = Look.Ink.WithAlpha(0.35f) } }.ShownBy(out toggleDim),
        States(
            Look.MainButton(Place.Bottom(150, 58).Offset(0, 14), LocalizeKey.Localize_Common_Claim, OnClaimClick).Named("Claim"),
            Look.Outlined(Place.BottomStrip(40).Offset(0, 24), LocalizeKey.Localize_PlayerInfo_Tab_12, size: 22),
            Look.Lock(Place.Bottom(38, 42).Offset(0, 22))),
        Look.Badge().As(out goRedDot),
    };

    SceneObject[] States(params SceneObject[] states) => goStates = states;
}
