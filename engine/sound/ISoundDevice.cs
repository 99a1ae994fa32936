namespace Engine;

/// <summary>What makes sounds heard. The program brings one; without it everything plays in silence.</summary>
public interface ISoundDevice
{
    /// <summary>Starts the clip from its beginning. One that doesn't loop ends by itself.</summary>
    ISoundVoice Play(SoundClip clip, bool loops, float volume);
}

/// <summary>A clip that is heard.</summary>
public interface ISoundVoice
{
    void SetVolume(float volume);
    void SetPaused(bool paused);
    void Stop();
}
