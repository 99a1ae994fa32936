namespace Engine;

public sealed partial class Clip
{
    string path = "";
    Ease ease = Engine.Ease.InOutSine;

    /// <summary>The tracks that follow move the object at this path below, such as "Panel/Icon".</summary>
    public Clip Child(string path)
    {
        this.path = path;
        return this;
    }

    /// <summary>How the tracks that follow go from key to key; InOutSine unless set.</summary>
    public Clip Ease(Ease ease)
    {
        this.ease = ease;
        return this;
    }

    /// <summary>Times with x and y: seen from its parent or, on a canvas, from its anchors.</summary>
    public Clip Position(params ReadOnlySpan<ClipKey> keys) => Track(ClipProperty.Position, keys);

    /// <summary>Times with degrees.</summary>
    public Clip Rotation(params ReadOnlySpan<ClipKey> keys) => Track(ClipProperty.Rotation, keys);

    /// <summary>Times with one scale, or with x and y.</summary>
    public Clip Scale(params ReadOnlySpan<ClipKey> keys) => Track(ClipProperty.Scale, keys);

    /// <summary>Times with width and height of a canvas object.</summary>
    public Clip Size(params ReadOnlySpan<ClipKey> keys) => Track(ClipProperty.Size, keys);

    public Clip Tint(params ReadOnlySpan<ClipKey> keys) => Track(ClipProperty.Tint, keys);

    /// <summary>Of everything below when the object has a canvas group, else of what it draws itself.</summary>
    public Clip Alpha(params ReadOnlySpan<ClipKey> keys) => Track(ClipProperty.Alpha, keys);

    /// <summary>Any number of a component. Given a way to read it, too, it takes part when one clip blends into another.</summary>
    public Clip Number<T>(Action<T, float> write, Func<T, float>? read, params ReadOnlySpan<ClipKey> keys) where T : Component =>
        Track(ClipProperty.Of(write, read), keys);

    public Clip Number<T>(Action<T, float> write, params ReadOnlySpan<ClipKey> keys) where T : Component => Number(write, null, keys);

    /// <summary>Switches the object on and off.</summary>
    public Clip Active(params ReadOnlySpan<(float Time, bool On)> keys) =>
        Track(new SwitchTrack<bool>(path, keys, static o => o, static (o, on) => ((SceneObject)o).Active = on));

    /// <summary>Shows one drawing after the other.</summary>
    public Clip Sprites(params ReadOnlySpan<(float Time, Sprite? Sprite)> keys) =>
        Track(new SwitchTrack<Sprite?>(path, keys, static o => o.Get<Image>() ?? (EngineObject?)o.Get<SpriteRenderer>(), static (shown, sprite) =>
        {
            if (shown is Image image) image.Sprite = sprite;
            else ((SpriteRenderer)shown).Sprite = sprite;
        }));

    /// <summary>Calls the method of that name on the components of the clip's own object, with a text or number if given.</summary>
    public Clip Event(float time, string method, object? argument = null)
    {
        Add(new ClipEvent(time, method, argument));
        return this;
    }

    Clip Track(ClipProperty property, ReadOnlySpan<ClipKey> keys) => Track(new MovingTrack(path, property, ease, keys));

    Clip Track(ClipTrack track)
    {
        tracks.Add(track);
        Length = MathF.Max(Length, track.End);
        return this;
    }
}
