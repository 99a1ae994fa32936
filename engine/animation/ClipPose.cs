namespace Engine;

/// <summary>A clip together with the objects that it changes.</summary>
sealed class ClipPose(Clip clip, SceneObject root)
{
    EngineObject?[] targets = [];
    readonly Vector4?[] starts = new Vector4?[clip.Tracks.Count];

    /// <summary>Finds the objects, those again that were missing before, and remembers how they are for a blend.</summary>
    public void Begin()
    {
        var isFirst = targets.Length == 0;
        if (isFirst) targets = new EngineObject?[clip.Tracks.Count];
        for (var i = 0; i < targets.Length; i++)
        {
            var track = clip.Tracks[i];
            targets[i] ??= Below(root, track.Path) is { } o ? track.Find(o) : null;
            if (targets[i] is { } target) starts[i] = track.Read(target);
            else if (isFirst) EngineLog.Warning($"Clip \"{clip.Name}\" of {root} has a track for \"{track.Path}\", but nothing there can follow it.");
        }
    }

    /// <param name="weight">Below 1 it is still so far from how things were when it began.</param>
    public void Show(float time, float weight = 1)
    {
        if (targets.Length < clip.Tracks.Count) Begin();
        for (var i = 0; i < targets.Length; i++)
            if (targets[i] is { Destroyed: false } target) clip.Tracks[i].Show(target, time, weight, starts[i]);
    }

    static SceneObject? Below(SceneObject root, string path)
    {
        var at = root;
        foreach (var name in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            SceneObject? next = null;
            foreach (var child in at.Children)
                if (next is null && child.Name == name) next = child;
            if (next is null) return null;
            at = next;
        }
        return at;
    }
}
