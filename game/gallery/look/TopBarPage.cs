/*
 * Shows the top bar while a routine changes the currencies in it. Open lays out and initializes
 * the bar, then adds the Screens component, which reaches it through push and pop events and holds
 * no reference to it. Close releases the bar that Open made.
 */
namespace Gallery;

public class TopBarPage : GalleryPage
{
    static readonly CurrencyState[][] sets = [CurrencyState.Gem, CurrencyState.DefaultEggs, CurrencyState.Dungeon];

    UITopBar bar;

    public override string Hint => "Screens show the currencies that matter to them; below a popup or above it.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        bar = new UITopBar();
        // Layout builds the bar's objects into the scene before Initialize is called on it.
        GameParts.Prepare(stage, canvas, new SceneObject("Bar", Place.Fill.Inset(0, 100, 0, 0)) { bar.Layout() });
        bar.Initialize();
        canvas.Add(new SceneObject("Screens", Place.Fill) { new Screens() });
    }

    public override void Close() => bar.Release();

    /// <summary>Each lays its currencies on top of those before.</summary>
    class Screens : Component
    {
        protected override void WhenStarted() => StartRoutine(TakeTurns());

        /// <summary>
        /// Three pushes 1.5 seconds apart and three pops 1 second apart make a round of 7.5
        /// seconds. Pushes and pops must stay equal in number, or the stack would grow or run short
        /// with each round.
        /// </summary>
        static IEnumerator<Wait> TakeTurns()
        {
            while (true)
            {
                foreach (var set in sets)
                {
                    yield return Wait.UnscaledSeconds(1.5f);
                    TopBarCurrencyStateEvent.Trigger(CurrencyStateEventType.Push, set);
                }
                foreach (var _ in sets)
                {
                    yield return Wait.UnscaledSeconds(1);
                    TopBarCurrencyStateEvent.Trigger(CurrencyStateEventType.Pop);
                }
            }
        }
    }
}
