/*
 * Shows a DeveloperGUIConsole once GameParts has prepared stage and canvas, and clears the popups
 * on closing.
 */
using Gallery;

namespace Devtools;

public class GUIConsolePage : GalleryPage
{
    public override string Hint => "What the command GUI opens.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        GameParts.Prepare(stage, canvas);
        stage.Add(new SceneObject("Console") { new DeveloperGUIConsole() });
    }

    public override void Close() => UIPopupManager.Instance.ClearPopup();
}
