namespace Engine;

/// <summary>Where an object stands in one of its clips.</summary>
public sealed class Playback
{
    readonly SceneObject root;
    readonly ClipPose pose;
    double time, told;
    bool wasSet;
    int jumps;

    internal Playback(Clip clip, SceneObject root)
    {
        Clip = clip;
        this.root = root;
        pose = new ClipPose(clip, root);
        Rewind();
    }

    public Clip Clip { get; }
    public string Name => Clip.Name;
    public float Length => Clip.Length;
    public float Speed { get; set; } = 1;

    /// <summary>In seconds; a clip that repeats counts on. Set while it plays, it takes the place of the next frame's step.</summary>
    public float Time
    {
        get => (float)time;
        set
        {
            time = value;
            wasSet = true;
            // A step of a frame is played, events included; anything else is a jump.
            if (value < told || value - told > 2 * Engine.Time.LongestStep) Jump();
        }
    }

    /// <summary>At the end of a clip that doesn't repeat.</summary>
    internal bool IsOver => Clip.Wrap is Wrap.Once or Wrap.Hold && time >= Length;

    internal void Rewind()
    {
        time = 0;
        wasSet = false;
        Jump();
    }

    internal void Begin() => pose.Begin();

    internal void Show(float weight = 1) => pose.Show(Clip.PoseTime(time), weight);

    /// <returns>Whether it moved.</returns>
    internal bool Advance(float seconds)
    {
        if (wasSet)
        {
            wasSet = false;
            // Whoever moves it while its clock stands still takes care of the events, too.
            if (seconds <= 0) told = time;
            return true;
        }
        if (IsOver && told >= time) return false;
        var before = time;
        time += seconds * Speed;
        return time != before;
    }

    /// <summary>Calls the events between the last ones and now, in their order, as long as the player goes on from here.</summary>
    internal void SendEvents(Component player)
    {
        if (Clip.Events.Count == 0) return;
        var from = told;
        var until = told = time;
        var jumpsBefore = jumps;
        var repeats = Clip.Wrap is Wrap.Loop or Wrap.ThereAndBack && Length > 0;
        var lastRound = repeats ? (long)(until / Length) : 0;
        for (var round = repeats ? (long)Math.Max(0, from / Length) : 0; round <= lastRound; round++)
        {
            if (Clip.Wrap == Wrap.ThereAndBack && round % 2 == 1) continue;
            for (var i = 0; i < Clip.Events.Count; i++)
            {
                var at = round * (double)Length + Clip.Events[i].Time;
                if (at <= from || at > until) continue;
                Clip.Events[i].Send(root);
                if (jumps != jumpsBefore || !player.IsRunning) return;
            }
        }
    }

    void Jump()
    {
        told = Math.BitDecrement(time);
        jumps++;
    }
}
