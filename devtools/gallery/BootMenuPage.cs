/*
 * Puts a DeveloperBootMenu on the stage with IsAsked already set, and leaves the canvas alone.
 */
using Gallery;

namespace Devtools;

public class BootMenuPage : GalleryPage
{
    public override string Hint => "What ./play --tools asks before the game starts.";

    public override void Open(SceneObject stage, SceneObject canvas) => stage.Add(new SceneObject("Menu") { new DeveloperBootMenu { IsAsked = true } });
}
