namespace Engine;

/// <summary>What happens to a clip after its last moment.</summary>
public enum Wrap
{
    /// <summary>It stops in its last pose.</summary>
    Once,
    Loop,
    ThereAndBack,
    /// <summary>It stays in its last pose and counts as playing until it is stopped.</summary>
    Hold,
}

/// <summary>How an object and what is below it change over time, and which methods are called on the way.</summary>
/// <remarks>
/// <c>new Clip("Open").Scale((0, 0.8f), (0.3f, 1)).Child("Icon").Alpha((0.1f, 0), (0.3f, 1)).Event(0.3f, "OnOpened")</c>
/// A clip belongs to the player or animator that it is given to; one that belongs to another already is copied, so that
/// events which are added or moved later concern one object alone.
/// </remarks>
public sealed partial class Clip
{
    readonly List<ClipTrack> tracks = [];
    readonly List<ClipEvent> events = [];
    Component? owner;

    public Clip(string name, float length = 0)
    {
        Name = name;
        Length = length;
    }

    Clip(Clip from) : this(from.Name, from.Length)
    {
        Wrap = from.Wrap;
        tracks = [.. from.tracks];
        events = [.. from.events];
    }

    public string Name { get; }

    /// <summary>In seconds: to its last key or event, or longer when made so.</summary>
    public float Length { get; private set; }

    public Wrap Wrap { get; init; }

    /// <summary>By time; those of the same moment in the order in which they came.</summary>
    public IReadOnlyList<ClipEvent> Events => events;

    internal IReadOnlyList<ClipTrack> Tracks => tracks;

    public void Add(ClipEvent added)
    {
        var at = events.Count;
        while (at > 0 && events[at - 1].Time > added.Time) at--;
        events.Insert(at, added);
        Length = MathF.Max(Length, added.Time);
    }

    public void Move(ClipEvent moved, float time)
    {
        if (events.Remove(moved)) Add(moved with { Time = time });
    }

    internal Clip For(Component player)
    {
        if (ReferenceEquals(owner, player)) return this;
        if (owner is not null) return new Clip(this).For(player);
        owner = player;
        return this;
    }

    /// <summary>The moment of the tracks that is seen after so many seconds of playing.</summary>
    internal float PoseTime(double time)
    {
        if (time <= Length || Length <= 0 || Wrap is Wrap.Once or Wrap.Hold) return (float)Math.Clamp(time, 0, Length);
        var into = (float)(time % Length);
        if (Wrap == Wrap.ThereAndBack && (long)(time / Length) % 2 == 1) return Length - into;
        return into;
    }

    public override string ToString() => Name;
}
