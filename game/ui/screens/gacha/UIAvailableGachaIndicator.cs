/*
 * Looks once a second for the first egg currency that the player owns, going from premium to
 * basic, and shows it or hides the display.
 */
using KOL.Vantor.Table;

/// <summary>The best egg that waits to be hatched, beside the way to the hatchery.</summary>
public class UIAvailableGachaIndicator : Component, IWidget
{
    const float UPDATE_INTERVAL = 1;

    static readonly string[] Eggs = [CurrencyKey.Currency_Egg_Premium, CurrencyKey.Currency_Egg_Advanced, CurrencyKey.Currency_Egg_Basic];

    public SceneObject goOffset;
    public UICurrencyElementBase uiElement;

    /// <summary>
    /// Starts full, so that the first frame checks at once.
    /// </summary>
    float m_UpdateTimer = UPDATE_INTERVAL;

    protected override void EachFrame()
    {
        m_UpdateTimer += Time.UnscaledStep;
        // Without user data the timer is not reset, so the check runs in the first frame that has
        // them.
        if (m_UpdateTimer < UPDATE_INTERVAL || DataManager.UserData is null) return;
        m_UpdateTimer = 0;
        var egg = Array.Find(Eggs, static egg => User.Currency.GetValue(egg) > 0);
        // Switches only the child; the object with this component stays active.
        goOffset.Active = egg is not null;
        if (egg is not null) uiElement.Initialize(egg);
    }

    public SceneObject Layout() => new(nameof(UIAvailableGachaIndicator), Place.Top(104, 40).Offset(0, 34))
    {
        this,
        new SceneObject("Offset", Place.Fill) { Look.Element(Place.Fill, out uiElement) }.As(out goOffset),
    };
}
