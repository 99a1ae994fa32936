public partial class UIQuestPopupElement : IWidget
{
    /// <summary>
    /// Slots built once for each element. Three of 62 with two gaps of 8 take 202 of the 206 in
    /// Rewards; in the total quest three of 66 take 214 of 216.
    /// </summary>
    const int MostRewards = 3;

    /// <summary>
    /// objGroup is the inner object and not the root, so an element without a quest hides its
    /// content but keeps its place in the row. Achieved has to come last to lie over the buttons.
    /// </summary>
    public virtual SceneObject Layout() => new(nameof(UIQuestPopupElement), Place.Fill)
    {
        this,
        new SceneObject("Quest", Place.Fill)
        {
            Look.Cell(),
            Look.Body(Place.TopStrip(50).Inset(18, 0).Offset(0, -8), align: Align.Left).As(out textDesc),
            Progress(Place.TopStrip(28).Inset(16, 0).Offset(0, -60)),
            Rewards(Place.BottomLeft(206, 64).Offset(14, 4)),
            Buttons(Place.BottomRight(136, 56).Offset(-14, 8)),
            Achieved(),
        }.As(out objGroup),
    };

    /// <summary>
    /// The image and the text are picked out of the gauge by these names, so they have to match
    /// what Look.Gauge builds.
    /// </summary>
    protected SceneObject Progress(Place place) => Look.Gauge(place, Look.Good).As("Fill", out imageProgress).As("Outlined", out textProgress);

    protected SceneObject Rewards(Place place, float size = 62, Align? align = null) => new("Rewards", place)
    {
        new GridLayout { CellSize = new Vector2(size, size + 2), Spacing = new Vector2(8, 0), Align = align ?? Align.TopLeft },
        Look.Elements(MostRewards, out rewards),
    };

    /// <summary>
    /// Both buttons fill the same place and one toggler shows just one of them: Go while it is on,
    /// Claim while it is off. Go has to be built first, because ShownBy hands out the toggler that
    /// HiddenBy takes.
    /// </summary>
    protected SceneObject Buttons(Place place) => new("Buttons", place)
    {
        Look.QuietButton(Place.Fill, LocalizeKey.Localize_Quest_6, OnBtnView).Named("Go").ShownBy(out activeClearToggler),
        Look.MainButton(Place.Fill, LocalizeKey.Localize_Common_Claim, OnBtnClaim).Named("Claim").HiddenBy(activeClearToggler),
    };

    /// <summary>Lies over everything, so that nothing can be pressed any more.</summary>
    protected SceneObject Achieved() => new SceneObject("Achieved", Place.Fill)
    {
        new Image { Sprite = Look.Art("Cell"), Tint = Look.Paper.WithAlpha(0.7f) },
        Look.Tick(Place.Center(72, 72)),
    }.ShownBy(out activeAchievedToggler);
}

/// <summary>The quest for doing the others.</summary>
public class UITotalQuestElement : UIQuestPopupElement
{
    /// <summary>
    /// Fills the same fields as the base layout, since the inherited OnRefresh writes to them. The
    /// empty Waits object stands in for the Go button: it creates the toggler that hides the claim
    /// button until there is a reward.
    /// </summary>
    public override SceneObject Layout() => new(nameof(UITotalQuestElement), Place.Fill)
    {
        this,
        new SceneObject("Quest", Place.Fill)
        {
            Look.Cell(),
            Look.Icon(Place.Top(96, 96).Offset(0, -12), "Quest_Crown"),
            Look.Body(Place.TopStrip(64).Inset(16, 0).Offset(0, -110)).As(out textDesc),
            Progress(Place.TopStrip(32).Inset(20, 0).Offset(0, -180)),
            Rewards(Place.Top(216, 72).Offset(0, -226), 66, Align.Top),
            // Nothing leads there but the other quests.
            new SceneObject("Waits", Place.Fill).ShownBy(out activeClearToggler),
            Look.MainButton(Place.Bottom(200, 64).Offset(0, 16), LocalizeKey.Localize_Common_Claim, OnBtnClaim).Named("ClaimAll").HiddenBy(activeClearToggler),
            Achieved(),
        }.As(out objGroup),
    };
}
