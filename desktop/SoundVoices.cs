/*
 * Plays each clip through a voice of its own, either from samples decoded in full or from a stream
 * decoded piece by piece. A voice sounds from its constructor on. SoundDevice asks GoesOn in each
 * Update, and at the first false calls Unload and drops the voice. Stop only sets a flag, so the
 * native sound is let go in that next Update.
 */
using Raylib_cs;

abstract class Voice : ISoundVoice
{
    protected bool Paused { get; private set; }
    protected bool Stopped { get; private set; }

    public abstract void SetVolume(float volume);

    public void SetPaused(bool paused)
    {
        if (Paused == paused) return;
        Paused = paused;
        Hold(paused);
    }

    public void Stop() => Stopped = true;

    public abstract bool GoesOn();
    public abstract void Unload();
    protected abstract void Hold(bool paused);
}

/// <summary>Shares the samples of its clip, which are decoded when it is first heard.</summary>
sealed unsafe class DecodedVoice : Voice
{
    readonly Sound sound;

    public DecodedVoice(SoundClip clip)
    {
        // The first voice leaves the decoded sound in the clip. Each voice plays an alias, with
        // its own volume and place in the shared samples.
        clip.Handle ??= Decode(clip);
        sound = Raylib.LoadSoundAlias((Sound)clip.Handle);
        Raylib.PlaySound(sound);
    }

    public override void SetVolume(float volume) => Raylib.SetSoundVolume(sound, volume);

    /// <summary>
    /// The library reports a paused sound as not playing, so without Paused it would be unloaded.
    /// </summary>
    public override bool GoesOn() => !Stopped && (Paused || Raylib.IsSoundPlaying(sound));

    /// <summary>
    /// Frees the alias alone; the samples stay for other voices of the clip.
    /// </summary>
    public override void Unload() => Raylib.UnloadSoundAlias(sound);

    protected override void Hold(bool paused)
    {
        if (paused) Raylib.PauseSound(sound);
        else Raylib.ResumeSound(sound);
    }

    static object Decode(SoundClip clip)
    {
        var wave = Raylib.LoadWaveFromMemory(clip.Format, clip.Data);
        var sound = Raylib.LoadSoundFromWave(wave);
        Raylib.UnloadWave(wave);
        return sound;
    }
}

sealed unsafe class StreamedVoice : Voice
{
    readonly Music music;

    public StreamedVoice(SoundClip clip, bool loops)
    {
        using var format = clip.Format.ToAnsiBuffer();
        // The clip keeps its data in place for as long as it lives, and this voice keeps the clip.
        fixed (byte* data = clip.Data) music = Raylib.LoadMusicStreamFromMemory(format.AsPointer(), data, clip.Data.Length);
        music.Looping = loops;
        Clip = clip;
        Raylib.PlayMusicStream(music);
    }

    SoundClip Clip { get; }

    public override void SetVolume(float volume) => Raylib.SetMusicVolume(music, volume);

    public override bool GoesOn()
    {
        // More than a question: this call refills the stream, which falls silent if it comes too
        // late.
        Raylib.UpdateMusicStream(music);
        return !Stopped && (Paused || Raylib.IsMusicStreamPlaying(music));
    }

    public override void Unload() => Raylib.UnloadMusicStream(music);

    protected override void Hold(bool paused)
    {
        if (paused) Raylib.PauseMusicStream(music);
        else Raylib.ResumeMusicStream(music);
    }
}
