namespace Engine;

/// <summary>Moves the clips of a skeleton on and tells what happens in them. It knows nothing of poses, so fights that nobody sees stay cheap.</summary>
sealed class SkeletonPlayer(Skeleton owner)
{
    readonly record struct Happened(SkeletonTrack Track, int Version, SkeletonRun Run, int What);

    readonly List<SkeletonTrack> tracks = [];
    readonly List<Happened> news = [];
    Dictionary<(string, string), float>? mixes;
    bool telling;

    public List<SkeletonTrack> Tracks => tracks;

    public SkeletonTrack Track(int index)
    {
        while (tracks.Count <= index) tracks.Add(new SkeletonTrack(this));
        return tracks[index];
    }

    public void SetMix(string from, string to, float seconds) => (mixes ??= [])[(from, to)] = seconds;

    public float MixOf(SkeletonClip from, SkeletonClip to) =>
        mixes is not null && mixes.TryGetValue((from.Name, to.Name), out var own) ? own : owner.Data!.MixOf(from.Name, to.Name);

    public void Clear()
    {
        foreach (var track in tracks) track.Clear();
        tracks.Clear();
        mixes = null;
    }

    public void Advance(float seconds)
    {
        for (var i = 0; i < tracks.Count; i++) tracks[i].Advance(seconds);
        Tell();
    }

    public void Report(SkeletonTrack track, SkeletonRun run, int what) => news.Add(new Happened(track, track.Version, run, what));

    /// <summary>Whoever is told may set other clips and move the skeleton on; what comes of that is told after the rest.</summary>
    void Tell()
    {
        if (telling) return;
        telling = true;
        for (var i = 0; i < news.Count; i++)
            if (news[i].Version == news[i].Track.Version) Tell(news[i]);
        news.Clear();
        telling = false;
    }

    void Tell(in Happened happened)
    {
        var run = happened.Run;
        try
        {
            if (happened.What == SkeletonTrack.End) run.Completed?.Invoke(run);
            else owner.Tell(run, run.Clip.EventList[happened.What]);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, $"{owner}, clip {run.Clip.Name}");
        }
    }
}
