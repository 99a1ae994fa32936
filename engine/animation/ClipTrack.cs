namespace Engine;

/// <summary>One property of one object over time.</summary>
abstract class ClipTrack(string path)
{
    /// <summary>To the object, seen from the one that plays the clip; empty for that one itself.</summary>
    public string Path { get; } = path;

    public abstract float End { get; }

    /// <summary>The object or component that it changes, or null when there is none.</summary>
    public abstract EngineObject? Find(SceneObject o);

    /// <summary>Where a blend starts; null when it can't be read.</summary>
    public virtual Vector4? Read(EngineObject target) => null;

    /// <param name="from">With a weight below 1, the value to blend from.</param>
    public abstract void Show(EngineObject target, float time, float weight, Vector4? from);
}

/// <summary>A property that moves from key to key.</summary>
sealed class MovingTrack(string path, ClipProperty property, Ease ease, ReadOnlySpan<ClipKey> given) : ClipTrack(path)
{
    readonly ClipKey[] keys = given.ToArray();

    public override float End => keys.Length > 0 ? keys[^1].Time : 0;

    public override EngineObject? Find(SceneObject o) => property.Find(o);

    public override Vector4? Read(EngineObject target) => property.Read?.Invoke(target);

    public override void Show(EngineObject target, float time, float weight, Vector4? from)
    {
        if (keys.Length == 0) return;
        var value = At(time);
        property.Write(target, weight < 1 && from is { } start ? Vector4.Lerp(start, value, weight) : value);
    }

    Vector4 At(float time)
    {
        if (time <= keys[0].Time) return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            if (time >= keys[i].Time) continue;
            var (a, b) = (keys[i - 1], keys[i]);
            return Vector4.Lerp(a.Value, b.Value, ease.At((time - a.Time) / (b.Time - a.Time)));
        }
        return keys[^1].Value;
    }
}

/// <summary>A property that jumps at its keys.</summary>
sealed class SwitchTrack<T>(string path, ReadOnlySpan<(float Time, T Value)> given, Func<SceneObject, EngineObject?> find, Action<EngineObject, T> write) : ClipTrack(path)
{
    readonly (float Time, T Value)[] keys = given.ToArray();

    public override float End => keys.Length > 0 ? keys[^1].Time : 0;

    public override EngineObject? Find(SceneObject o) => find(o);

    public override void Show(EngineObject target, float time, float weight, Vector4? from)
    {
        for (var i = keys.Length - 1; i >= 0; i--)
        {
            if (time < keys[i].Time && i > 0) continue;
            write(target, keys[i].Value);
            return;
        }
    }
}
