/*
 * Fills the database with opponents and then adds the viewer, so that there is somebody to list.
 * Fill runs without being awaited, and the label shows for as long as no viewer is among the
 * children.
 */
using Gallery;
using Vantor;

namespace Devtools;

public class DatabasePage : GalleryPage
{
    public override string Hint => "The saves that can be taken from the database. The boot menu opens it.";

    public override void Open(SceneObject stage, SceneObject canvas) => stage.Add(new SceneObject("Opens") { new Opens() });

    class Opens : Component
    {
        /// <summary>The database of a new device has nobody in it.</summary>
        protected override void WhenStarted() => Fill().Forget();

        protected override void DrawDebug()
        {
            if (InChildren<DatabaseViewer>() is null) DebugGui.Label("Filling the database...");
        }

        async Task Fill()
        {
            await FirebaseManager.Instance.InitializeAsync();
            await Opponents.MoveIn();
            // If a step above throws, this is not reached and the label stays.
            SceneObject.Add(new SceneObject("Database") { new DatabaseViewer() });
        }
    }
}
