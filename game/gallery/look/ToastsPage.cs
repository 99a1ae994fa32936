/*
 * Shows a toast every 0.6 seconds, going round three messages for as long as the routine runs.
 * Open prepares the scene and adds a Speaker, which starts the routine.
 */
namespace Gallery;

public class ToastsPage : GalleryPage
{
    static readonly string[] messages = [LocalizeKey.Localize_Toast_3, LocalizeKey.Localize_Toast_15, LocalizeKey.Localize_Toast_9];

    public override string Hint => "Short messages come one above the other and go by themselves.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        GameParts.Prepare(stage, canvas);
        canvas.Add(new SceneObject("Speaker", Place.Fill) { new Speaker() });
    }

    class Speaker : Component
    {
        protected override void WhenStarted() => StartRoutine(Speak());

        static IEnumerator<Wait> Speak()
        {
            // There is no end condition; the remainder picks the message, so i = 3 starts again at
            // the first.
            for (var i = 0; ; i++)
            {
                UIToast.Show(Localize.Get(messages[i % messages.Length]));
                // Unscaled time keeps the pace whatever the game's time scale is.
                yield return Wait.UnscaledSeconds(0.6f);
            }
        }
    }
}
