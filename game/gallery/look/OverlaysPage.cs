/*
 * Draws one coloured field on the stage and runs an endless routine over it that alternates a
 * transition with a transaction cover. Open creates the routine and hands it to a Routines
 * component, which starts it. The index of the current colour lives in the page, where the
 * transition's callback advances it.
 */
namespace Gallery;

/// <summary>The covers that lie above every screen.</summary>
public class OverlaysPage : GalleryPage
{
    static readonly string[] fields = ["#8ccf63", "#ffd97a", "#9fd8ff"];
    int field;

    public override string Hint => "The curtain between two fields, then the wait for the store. They take turns.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var ground = new ShapeRenderer { Size = new(9, 4.5f), Corner = 0.5f, Fill = Color.Hex(fields[0]), Outline = Color.Hex("#3a2f4b"), OutlineWidth = 0.08f };
        stage.Add(new SceneObject("Field") { ground, new Routines { Steps = TakeTurns(ground) } });
    }

    /// <summary>
    /// The page can be left during the 1.6 seconds in which the transaction is open, so it is ended
    /// here as well.
    /// </summary>
    public override void Close() => SystemGUI.EndTranscation();

    IEnumerator<Wait> TakeTurns(ShapeRenderer ground)
    {
        while (true)
        {
            yield return Wait.Seconds(0.8f);
            // The callback changes the colour and then ends the transition itself; the index runs
            // 0, 1, 2 and back to 0.
            SystemGUI.BeginTransition(() =>
            {
                field = (field + 1) % fields.Length;
                ground.Fill = Color.Hex(fields[field]);
                SystemGUI.EndTransition();
            });
            yield return Wait.Seconds(1.6f);
            SystemGUI.BeginTransaction();
            yield return Wait.Seconds(1.6f);
            SystemGUI.EndTranscation();
        }
    }

    class Routines : Component
    {
        /// <summary>
        /// Calling TakeTurns runs none of its body; the steps begin when StartRoutine takes this
        /// enumerator.
        /// </summary>
        public IEnumerator<Wait> Steps;

        protected override void WhenStarted() => StartRoutine(Steps);
    }
}
