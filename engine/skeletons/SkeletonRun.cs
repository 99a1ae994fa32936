namespace Engine;

/// <summary>One playing of a clip. It still answers when another clip has long taken its place.</summary>
public sealed class SkeletonRun
{
    float? mix;
    float age;
    int nextEvent;
    bool reachedEnd, gone;

    internal SkeletonRun(SkeletonClip clip, bool loops)
    {
        Clip = clip;
        Loops = loops;
    }

    public SkeletonClip Clip { get; }
    public bool Loops { get; set; }
    public float Speed { get; set; } = 1;

    /// <summary>Seconds in which it takes over from the clip before it.</summary>
    public float Mix { get => mix ?? 0; set => mix = value; }

    /// <summary>Called when it has been played through, by a looping one in each round. The next clip may be set from here.</summary>
    public Action<SkeletonRun>? Completed { get; set; }

    /// <summary>Its end was reached at least once, or another clip has taken its place.</summary>
    public bool PlayedThrough => reachedEnd || gone;

    /// <summary>Where in the clip it is, in seconds.</summary>
    internal float Time { get; private set; }

    /// <summary>Holds its last pose for good.</summary>
    internal bool Rests { get; private set; }

    /// <summary>Seconds between the end of the clip before it and its own start.</summary>
    internal float Delay { get; init; }

    /// <summary>What it takes over from, until it has.</summary>
    internal SkeletonRun? Before { get; private set; }

    /// <summary>How much of the pose is its own, from 0 to 1.</summary>
    internal float Weight => Before is null || Mix <= 0 ? 1 : Math.Min(1, age / Mix);

    internal void Begin(SkeletonRun? before, float usualMix)
    {
        Before = before;
        mix ??= usualMix;
        // Clips that change faster than they mix would pile up; the oldest hardly show.
        if (before?.Before?.Before is { } old) old.Before = null;
    }

    internal void Leave() => gone = true;

    /// <summary>Moves on, at most to the end of the round. True when it has come there.</summary>
    internal bool Advance(float seconds, SkeletonTrack track, out float used)
    {
        var needed = Rests || !(Speed > 0) ? float.PositiveInfinity : (Clip.Length - Time) / Speed;
        var ends = needed <= seconds;
        used = ends ? needed : seconds;
        Grow(used);
        if (Rests) return false;

        Time = ends ? Clip.Length : Time + used * Speed;
        while (nextEvent < Clip.EventList.Length && Clip.EventList[nextEvent].Time <= Time) track.Report(this, nextEvent++);
        if (!ends) return false;
        reachedEnd = true;
        track.Report(this, SkeletonTrack.End);
        if (Loops && Clip.Length > 0) Time = nextEvent = 0;
        else Rests = true;
        return true;
    }

    void Grow(float seconds)
    {
        age += seconds;
        if (Before is null) return;
        if (age >= Mix) Before = null;
        else Before.Drift(seconds);
    }

    /// <summary>On its way out it moves on, but nothing that happens in it counts any more.</summary>
    void Drift(float seconds)
    {
        Grow(seconds);
        var time = Time + seconds * Speed;
        Time = time < Clip.Length ? time : Loops && Clip.Length > 0 ? time % Clip.Length : Clip.Length;
    }
}
