/*
 * Gives properties of different components one shape, a Vector4, so that a track can blend and
 * write them without knowing their types. ClipPose keeps what Find returned and hands that same
 * object to Read when a blend begins and to Write when a moment is shown, which is what the casts
 * inside rely on. Writers take only the numbers they need and ignore the rest.
 */
namespace Engine;

/// <summary>Up to four numbers of an object that clips can move.</summary>
/// <param name="Find">What carries them, or null.</param>
/// <param name="Read">Null when they can only be written.</param>
sealed record ClipProperty(Func<SceneObject, EngineObject?> Find, Func<EngineObject, Vector4>? Read, Action<EngineObject, Vector4> Write)
{
    public static readonly ClipProperty Position = Of<Transform>(
        static o => o.Transform,
        static t => (t as RectTransform)?.AnchoredPosition ?? t.LocalPosition.XY(),
        static (t, to) =>
        {
            // Only X and Y come from the clip, so the depth has to be carried over.
            if (t is RectTransform rect) rect.AnchoredPosition = to;
            else t.LocalPosition = to.WithZ(t.LocalPosition.Z);
        });

    /// <summary>
    /// Only X counts. Numbers blend straight, so halfway from 350 to 10 is 180, not 0.
    /// </summary>
    public static readonly ClipProperty Rotation = Of<Transform>(static (t, to) => t.LocalRotation = to, static t => t.LocalRotation);

    public static readonly ClipProperty Scale = Of<Transform>(
        static o => o.Transform,
        static t => t.LocalScale.XY(),
        static (t, to) => t.LocalScale = to.WithZ(t.LocalScale.Z));

    public static readonly ClipProperty Size = Of<RectTransform>(
        static o => o.RectTransform,
        static rect => rect.Size,
        static (rect, to) => rect.Size = to);

    public static readonly ClipProperty Tint = new(
        static o => o.Get<Renderer>(),
        static r => ((Renderer)r).Tint.ToVector4(),
        static (r, to) => ((Renderer)r).Tint = new Color(to.X, to.Y, to.Z, to.W));

    /// <summary>
    /// A group wins over a renderer on the same object.
    /// </summary>
    public static readonly ClipProperty Alpha = new(
        static o => o.Get<CanvasGroup>() ?? (EngineObject?)o.Get<Renderer>(),
        static shown => new Vector4(shown is CanvasGroup group ? group.Alpha : ((Renderer)shown).Tint.A),
        static (shown, to) =>
        {
            if (shown is CanvasGroup group) group.Alpha = to.X;
            else ((Renderer)shown).Tint = ((Renderer)shown).Tint.WithAlpha(to.X);
        });

    /// <summary>
    /// Without read there is no start to blend from, so MovingTrack writes the full value even at
    /// weight 0.25.
    /// </summary>
    public static ClipProperty Of<T>(Action<T, float> write, Func<T, float>? read) where T : Component => new(
        static o => o.Get<T>(),
        read is null ? null : component => new Vector4(read((T)component)),
        (component, to) => write((T)component, to.X));

    static ClipProperty Of<T>(Func<SceneObject, T?> find, Func<T, Vector2> read, Action<T, Vector2> write) where T : Component => new(
        find,
        component => new Vector4(read((T)component), 0, 0),
        (component, to) => write((T)component, new Vector2(to.X, to.Y)));
}
