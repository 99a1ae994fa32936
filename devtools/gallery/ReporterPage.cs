/*
 * Opens the log viewer beside a writer that logs one line at the start and another on each press
 * of Space.
 */
using Gallery;

namespace Devtools;

public class ReporterPage : GalleryPage
{
    public override string Hint => "The log inside the game.  Space: one more line.";

    public override void Open(SceneObject stage, SceneObject canvas) => stage.Add(new SceneObject("Reporter") { new Reporter { IsOpen = true }, new Writes() });

    class Writes : Component
    {
        int lines;

        protected override void WhenStarted() => Write();

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Space)) Write();
        }

        void Write()
        {
            if (++lines % 3 == 0) EngineLog.Warning($"Line {lines} is a warning.");
            else EngineLog.Info($"This is line {lines}.");
        }
    }
}
