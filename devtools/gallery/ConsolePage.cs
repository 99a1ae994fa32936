/*
 * Shows the console with something already in it: Starts runs a command, opens the panel and types
 * the beginning of another line.
 */
using Gallery;

namespace Devtools;

public class ConsolePage : GalleryPage
{
    public override string Hint => "The key left of 1 closes and opens it. Tab completes, the arrows choose.";

    public override bool IsScreen => true;

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        GameParts.Prepare(stage, canvas);
        stage.Add(DeveloperConsole.Layout());
        stage.Add(new SceneObject("Starts") { new Starts() });
    }

    public override void Close() => UIPopupManager.Instance.ClearPopup();

    class Starts : Component
    {
        protected override void WhenStarted() => StartRoutine(Type());

        static IEnumerator<Wait> Type()
        {
            // Gives DeveloperConsole a frame to initialize the CheatSystem, as the command has to
            // exist before it can run.
            yield return Wait.Frame;
            Console.RunCommand("AddReward Item_Gem 30");
            UIPopupManager.Instance.ClearPopup();
            World.Find<Console>().ToggleUI();
            // Outlasts the slide of 0.5 seconds. The text has to come after ToggleUI, which
            // empties the line on opening.
            yield return Wait.UnscaledSeconds(0.6f);
            World.Find<DeveloperConsole>().SetInputField("AddReward Item_E", isSpace: false);
        }
    }
}
