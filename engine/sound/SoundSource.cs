namespace Engine;

/// <summary>Plays one track, and any number of short sounds over it and each other. Silent while it is disabled.</summary>
public sealed class SoundSource : Component
{
    float volume = 1;
    bool paused;

    /// <summary>The track.</summary>
    public SoundClip? Clip { get; set; }

    /// <summary>Whether the track begins again when it is over.</summary>
    public bool Loops { get; set; }

    /// <summary>From 0 to 1, for everything that it plays, also what plays already.</summary>
    public float Volume
    {
        get => volume;
        set
        {
            volume = Math.Clamp(value, 0, 1);
            Sounds.Refresh(this);
        }
    }

    public bool Paused
    {
        get => paused;
        set
        {
            paused = value;
            Sounds.Refresh(this);
        }
    }

    /// <summary>The track is heard or waits for its delay.</summary>
    public bool IsPlaying => Sounds.HasTrack(this);

    /// <summary>Starts the track from its beginning, after so many seconds of real time.</summary>
    public void Play(float delay = 0)
    {
        Sounds.StopTrack(this);
        if (Clip is not null && IsRunning) Sounds.Add(new Sounding(this, Clip) { IsTrack = true, Loops = Loops, Delay = delay });
    }

    /// <summary>Plays a sound over everything else.</summary>
    public void PlayOver(SoundClip? clip)
    {
        if (clip is not null && IsRunning) Sounds.Add(new Sounding(this, clip));
    }

    /// <summary>Ends the track and all sounds over it.</summary>
    public void Stop() => Sounds.Stop(this);

    protected internal override void WhenDisabled() => Stop();
}
