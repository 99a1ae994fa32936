namespace qo;

/// <summary>Alone in a scene, it hands over to the scene that was registered after it.</summary>
public class KAppQuickLauncher : Component
{
    protected override void WhenStarted()
    {
        var here = Scenes.Active.Name;
        var next = Scenes.Names.SkipWhile(name => name != here).Skip(1).FirstOrDefault();
        if (next == null) EngineLog.Error($"{this} has nowhere to go: register a scene after {here}.");
        else Scenes.Load(next);
    }
}
