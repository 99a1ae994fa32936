public partial class UIIdleRewardPopup
{
    /// <summary>Kinds of things in a full chest, and gold.</summary>
    static int Most => 1 + Table.IdleReward.Values.Max(static row => row.surpriseRewards.Count);

    /// <summary>
    /// Assigns the fields that RefreshAll writes to, so it has to run before Initialize. Most sets
    /// the number of reward cells from the table row with the longest surpriseRewards, plus one for
    /// gold: a longest list of 7 kinds makes 8 cells. The table needs at least one row, as Max
    /// throws on an empty sequence. The no-reward text lies over the scroll, and Dim lies exactly
    /// over the claim button; RefreshRewards shows both while the chest is empty.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(900, LocalizeKey.IdleReward_Popup_Title, OnClosePopup,
            new SceneObject("Chest", Place.LeftStrip(300).Inset(0, 96, 0, 30).Offset(30, 0))
            {
                Look.Cell(),
                Look.Rays(Place.Top(240, 240).Offset(0, 10)),
                Look.Icon(Place.Top(170, 170).Offset(0, -40), "Icon_IdleReward"),
                Fact(150, LocalizeKey.IdleReward_GoldPerHour_Desc).As("Value", out textGoldPerHour),
                Fact(84, LocalizeKey.IdleReward_MaxStorage_Desc).As("Value", out textGoldMaxStorage),
                Look.Gauge(Place.BottomStrip(40).Inset(16, 0).Offset(0, 24), Look.Accent).As("Fill", out imageFilled),
            },
            Look.Body(Place.TopStrip(40).Inset(350, 0, 30, 0).Offset(0, -96), LocalizeKey.IdleReward_Popup_Desc),
            Look.Scroll(Place.Fill.Inset(350, 144, 30, 122), new SceneObject("Rewards", Place.TopStrip(0))
            {
                new FitContent { Width = false },
                new GridLayout { CellSize = new Vector2(80, 86), Spacing = new Vector2(8, 8), Padding = new Edges(6, 6, 6, 6) },
                Look.Elements(Most, out uiItemElements),
            }),
            Look.Body(Place.Fill.Inset(370, 144, 50, 122), LocalizeKey.IdleReward_NoReward, color: Look.SoftText).As(out textNoReward),
            Look.Body(Place.BottomLeft(250, 72).Offset(350, 30), align: Align.Left).As(out textTimeRemaining),
            Look.MainButton(Place.BottomRight(240, 72).Offset(-30, 30), LocalizeKey.Localize_Common_Claim, OnGetClick).As(out buttonGet),
            new SceneObject("Dim", Place.BottomRight(240, 72).Offset(-30, 30)) { new Image { Sprite = Look.Art("ButtonQuiet"), Tint = Look.Paper.WithAlpha(0.5f), TakesPointer = false } }.As(out objDim)),
    ];

    /// <summary>
    /// A caption over a number. Of the 60 units of height the caption takes the upper 28 and the
    /// number the lower 34, so they overlap by 2. The calls with 150 and 84 leave a gap of 6
    /// between the two facts. The number must keep the name "Value", by which the caller picks it
    /// out.
    /// </summary>
    static SceneObject Fact(float height, string key) => new("Fact", Place.BottomStrip(60).Inset(18, 0).Offset(0, height))
    {
        Look.Caption(Place.TopStrip(28), key, color: Look.SoftText),
        Look.Number(Place.BottomStrip(34)).Named("Value"),
    };
}
