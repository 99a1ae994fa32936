namespace Engine;

/// <summary>A clip on its way through time, whether a device lets it be heard or not.</summary>
sealed class Sounding(SoundSource source, SoundClip clip)
{
    ISoundVoice? voice;
    bool begun;
    float position;

    public SoundSource Source => source;
    public bool IsTrack { get; init; }
    public bool Loops { get; init; }
    public float Delay { get; init; }

    bool IsOver => !Loops && position >= clip.Length;

    /// <summary>Answers whether it goes on.</summary>
    public bool Step(float seconds)
    {
        if (source.Paused) return true;
        position += seconds;
        if (!begun) Begin();
        // The device may open later than the music begins.
        else if (Loops) voice ??= Play();
        return !begun || !IsOver;
    }

    public void Begin()
    {
        if (position < Delay) return;
        position = 0;
        begun = true;
        voice = Play();
    }

    public void Refresh(bool standsStill)
    {
        voice?.SetVolume(source.Volume);
        voice?.SetPaused(source.Paused || standsStill);
    }

    public void Stop() => voice?.Stop();

    ISoundVoice? Play() => Sounds.Device?.Play(clip, Loops, source.Volume);
}
