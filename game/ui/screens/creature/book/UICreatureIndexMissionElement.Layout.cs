public partial class UICreatureIndexMissionElement : IWidget
{
    public SceneObject Layout()
    {
        // The array must exist before the tree, because the As calls write into it. Its order is
        // that of State, which SetState uses as an index: 0 in progress, 1 claimable, 2 clear.
        goStates = new SceneObject[3];
        // The text and the gauge keep 120 free at the left, where the item cell ends at 106, and
        // 178 at the right, where the states take up 166.
        return new(nameof(UICreatureIndexMissionElement), Place.TopStrip(126))
        {
            this,
            Look.Cell(),
            Look.Element(Place.Left(92, 96).Offset(14, 2), out uiItemElement),
            Look.Body(Place.Fill.Inset(120, 10, 178, 52), align: Align.Left).As(out textDesc),
            Look.Gauge(Place.BottomStrip(30).Inset(120, 0, 178, 0).Offset(0, 18), Look.Good).As("Fill", out imageProgress).As("Outlined", out textProgress),
            new SceneObject("States", Place.Right(152, 72).Offset(-14, 0))
            {
                NotYet().As(out goStates[0]),
                Look.MainButton(Place.Fill, LocalizeKey.Localize_Common_Claim, OnClaimClick).Named("Claim").As(out goStates[1]),
                Done().As(out goStates[2]),
            },
            Look.Badge().As(out goRedDot),
        };
    }

    /// <summary>
    /// Carries the same word as the claim button, but faded and with no click handler.
    /// </summary>
    static SceneObject NotYet() => new("NotYet", Place.Fill.Inset(6)) { Look.Well(), Look.Number(Place.Fill.Inset(10, 2, 10, 4), LocalizeKey.Localize_Common_Claim, color: Look.SoftText.WithAlpha(0.6f)) };

    static SceneObject Done() => new("Done", Place.Center(58, 58)) { new Image { Sprite = Look.Art("Button"), Tint = Look.Good, TakesPointer = false }, Look.Icon(Place.Fill.Inset(9, 7, 9, 11), "Check") };
}
