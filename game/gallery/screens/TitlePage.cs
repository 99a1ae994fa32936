/*
 * Shows the title popup over a meadow while a pretended loading goes round without end. Open
 * replaces the usual way of a popup page, because the popup has to be handed to the Start
 * component. Start then sets its text and progress in each frame.
 */
namespace Gallery;

public class TitlePage : PopupPage<UITitlePopup>
{
    static readonly string[] steps = [LocalizeKey.Localize_CheckNetworkConnection, LocalizeKey.Localize_InitializeExternalManager, LocalizeKey.Localize_InitializeInternalManager];

    public override string Hint => "What is seen while the game starts.";

    public override bool IsScreen => false;

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        GameParts.Prepare(stage, canvas);
        stage.Add(new SceneObject("Meadow") { new Meadow { Visitors = ["Cindle", "Fernip", "Mizzle"] }, new Start { Title = UIPopupManager.Instance.OpenPopup<UITitlePopup>() } });
    }

    class Start : Component
    {
        const float Seconds = 2;

        public UITitlePopup Title;
        float seconds;

        protected override void EachFrame()
        {
            // Wraps after 2 * 3 = 6 seconds. At 5 seconds the third step is shown, with the
            // progress at 0.5. The unscaled time keeps it going when the game's time is slowed.
            seconds = (seconds + Time.UnscaledStep) % (Seconds * steps.Length);
            Title.SetLoading(Localize.Get(steps[(int)(seconds / Seconds)]));
            Title.SetProgress(seconds % Seconds / Seconds);
        }
    }
}
