public abstract partial class UICreatureGrowthNavPanel
{
    /// <summary>
    /// The list begins at 18 and so ends at 454; the meal begins at 436 + 34 = 470, which leaves a
    /// gap of 16.
    /// </summary>
    const float ListWidth = 436;

    /// <summary>The list, what is fed beside it, and the button that does it.</summary>
    protected SceneObject Page(string emptyIcon, SceneObject upgrade, params IEnumerable<SceneObject> content)
    {
        // Page fills the fields that OnEnter and OnRefresh work with, so a page has to be laid out
        // through it before either of them runs.
        spriteEmptyIcon = Look.Art(emptyIcon);
        uiCreatureScrollerView = new UIGrowthScroller { rowCellCount = 3 };
        scrollerAnim = Arrival();
        return new(GetType().Name, Place.Fill)
        {
            this,
            new SceneObject("Meal", Place.Fill.Inset(ListWidth + 34, 14, 20, 18))
            {
                new SceneObject("Content", Place.Fill.Inset(0, 0, 0, 76)) { new ColumnLayout { Spacing = 6 }, content },
                new SceneObject("Warning", Place.BottomStrip(58).Offset(0, 78)) { Look.Well(), Look.Body(Place.Fill.Inset(14, 6, 14, 8), color: Look.Bad).As(out textWarning) }.SwitchedOff().As(out objWarning),
                new SceneObject("Upgrade", Place.BottomStrip(72)) { upgrade }.As(out objUpgrade),
            },
            new SceneObject("ListPlace", Place.LeftStrip(ListWidth).Inset(0, 18).Offset(18, 0)) { scrollerAnim, uiCreatureScrollerView.Layout().Named("List") },
        };
    }

    /// <summary>
    /// Also creates togglerUpgrade, which OnRefresh sets from CanGrowthUpgrade. A page that builds
    /// its button in another way has to fill that field itself.
    /// </summary>
    protected SceneObject Upgrade(string key, out UIPrice price, Action clicked) =>
        Look.PriceButton(Place.Center(340, 72), out price, clicked).Saying(key).Named("Upgrade").PaleUntil(out togglerUpgrade);

    /// <summary>What is fed, how much there is of what else could be, and how much of it the player gives.</summary>
    protected SceneObject[] Slots() =>
    [
        Look.Element(Place.TopStrip(146), out uiMaterialSlots),
        new("Stock", Place.TopStrip(32)) { new RowLayout { Spacing = 4, Align = Align.Center }, Look.Elements(currencyKeys.Length, out uiCurrencyElements) },
        Look.Element(Place.TopStrip(52), out uiCreatureGrowthSlider),
    ];

    /// <summary>The list comes from the side, where it is only for choosing from below.</summary>
    static Animator Arrival() => new()
    {
        new AnimatorState("There") { Change(ScrollerAnim.Idle), Change(ScrollerAnim.Low) },
        Coming(ScrollerAnim.Idle, -30, 0),
        Coming(ScrollerAnim.Low, 0, -30),
    };

    /// <summary>
    /// The trigger and the state both take the name of the enum value, so firing that name starts
    /// the matching state.
    /// </summary>
    static StateChange Change(ScrollerAnim way) => StateChange.To(way.ToString()).On(way.ToString());

    static AnimatorState Coming(ScrollerAnim way, float x, float y)
    {
        var clip = new Clip(way.ToString());
        // Finds the list by the name that Page gives it, so the two must stay the same. The list
        // moves from the given offset to its own place in 0.18 seconds; Idle starts at (-30, 0)
        // and Low at (0, -30). At the end the state goes back to There, from which either way can
        // be fired again.
        clip.Child("List").Position((0, x, y), (0.18f, 0, 0));
        return new AnimatorState(way.ToString(), clip) { StateChange.To("There").AtEnd() };
    }
}
