using System.Collections;

namespace Engine;

/// <summary>Plays clips on its object: <c>new ClipPlayer { new Clip("Open") ..., new Clip("Close") ... }</c>.</summary>
public sealed class ClipPlayer : Component, IAnimated, IEnumerable<Clip>
{
    readonly List<Clip> clips = [];
    readonly List<Playback> playbacks = [];
    Playback? current;
    int slot = -1;

    /// <summary>The clip that is played: the first one unless set.</summary>
    public Clip? Default
    {
        get;
        set => field = value is null ? null : Take(value);
    }

    public IReadOnlyList<Clip> Clips => clips;

    /// <summary>Starts the default clip each time the object becomes active.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Runs on unscaled time.</summary>
    public bool Unscaled { get; set; }

    public bool IsPlaying => current is not null;

    /// <summary>Where the default clip stands.</summary>
    public Playback? State
    {
        get
        {
            if (Default is not { } clip) return null;
            foreach (var known in playbacks)
                if (ReferenceEquals(known.Clip, clip)) return known;
            var made = new Playback(clip, SceneObject);
            playbacks.Add(made);
            return made;
        }
    }

    public Clip? Find(string name) => clips.Find(clip => clip.Name == name);

    public void Add(Clip clip) => Take(clip);

    /// <summary>Plays the default clip from where it stands: its beginning, unless its time was set.</summary>
    public void Play()
    {
        var next = State;
        if (!ReferenceEquals(current, next)) current?.Rewind();
        current = next;
        current?.Begin();
        current?.Show();
    }

    /// <summary>Stops in the pose of the moment. The next play starts from the beginning.</summary>
    public void Stop()
    {
        current?.Rewind();
        current = null;
    }

    /// <summary>Shows the pose at the time where the clip stands.</summary>
    public void Sample() => (current ?? State)?.Show();

    ref int IAnimated.Slot => ref slot;

    void IAnimated.Step()
    {
        if (current is not { } state) return;
        var seconds = Unscaled ? Time.UnscaledStep : Time.Step;
        if (state.Advance(seconds))
        {
            state.Show();
            if (seconds > 0) state.SendEvents(this);
        }
        if (ReferenceEquals(current, state) && state.IsOver && state.Clip.Wrap == Wrap.Once) Stop();
    }

    protected internal override void WhenEnabled()
    {
        Animations.Join(this);
        if (PlaysAtOnce) Play();
    }

    protected internal override void WhenDisabled()
    {
        Animations.Leave(this);
        Stop();
    }

    Clip Take(Clip clip)
    {
        var own = clip.For(this);
        if (clips.Contains(own)) return own;
        clips.Add(own);
        Default ??= own;
        return own;
    }

    IEnumerator<Clip> IEnumerable<Clip>.GetEnumerator() => clips.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => clips.GetEnumerator();
}
