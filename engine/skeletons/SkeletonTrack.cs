namespace Engine;

/// <summary>Plays one clip after the other.</summary>
sealed class SkeletonTrack(SkeletonPlayer player)
{
    /// <summary>Stands for the end of a clip where events are counted.</summary>
    public const int End = -1;

    readonly Queue<SkeletonRun> waiting = new();
    float? startsIn;

    public SkeletonRun? Current { get; private set; }

    /// <summary>Grows when somebody sets another clip: what the old one still had to tell is then dropped.</summary>
    public int Version { get; private set; }

    public void Play(SkeletonRun run)
    {
        Clear();
        Begin(run);
    }

    public void Queue(SkeletonRun run)
    {
        if (Current is null) Begin(new SkeletonRun(SkeletonClip.Empty, loops: false));
        waiting.Enqueue(run);
        if (waiting.Count == 1 && Current!.Rests) startsIn = run.Delay;
    }

    public void Clear()
    {
        Version++;
        Current?.Leave();
        foreach (var dropped in waiting) dropped.Leave();
        waiting.Clear();
        startsIn = null;
    }

    public void Advance(float seconds)
    {
        while (Current is not null)
        {
            var ended = Current.Advance(Math.Min(seconds, startsIn ?? seconds), this, out var used);
            seconds -= used;
            if (startsIn is not null) startsIn -= used;
            else if (ended && waiting.TryPeek(out var next)) startsIn = next.Delay;

            if (startsIn <= 0) Begin(waiting.Dequeue());
            else if (seconds <= 0) return;
        }
    }

    public void Report(SkeletonRun run, int what) => player.Report(this, run, what);

    void Begin(SkeletonRun run)
    {
        startsIn = null;
        var before = Current;
        Current = run;
        run.Begin(before, before is null ? 0 : player.MixOf(before.Clip, run.Clip));
    }
}
