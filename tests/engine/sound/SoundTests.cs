/*
 * Checks what sound sources ask of a sound device and how long they count as playing. The test
 * class is the device itself: Play makes a Voice that only remembers what it was told, and the
 * tests read these from the heard list. Listen connects it before the loop starts; tests that skip
 * it begin without a device.
 */
namespace Tests;

public class SoundTests : WorldTests, ISoundDevice
{
    sealed class Voice(string name) : ISoundVoice
    {
        public string Name = name;
        public float Volume;
        public bool Paused, Stopped;

        public void SetVolume(float volume) => Volume = volume;
        public void SetPaused(bool paused) => Paused = paused;
        public void Stop() => Stopped = true;
    }

    /// <summary>
    /// Stopped voices stay in the list, so an index is the order of starting.
    /// </summary>
    readonly List<Voice> heard = [];

    public ISoundVoice Play(SoundClip clip, bool loops, float volume)
    {
        heard.Add(new Voice(clip.Name) { Volume = volume });
        return heard[^1];
    }

    /// <summary>
    /// A thousand silent samples make one second, so the length in seconds is exact enough to test
    /// against.
    /// </summary>
    static SoundClip Clip(string name, float seconds) => SoundClip.FromSamples(name, 1000, new float[(int)(seconds * 1000)]);

    static SoundSource Source()
    {
        var source = new SoundSource();
        SceneObject.Create("Source", source);
        return source;
    }

    void Listen()
    {
        Sounds.Device = this;
        Loop.Start();
    }

    public override void Dispose()
    {
        // The device is static. Left in place, it would send the sounds of later tests to this
        // one.
        Sounds.Device = null;
        base.Dispose();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ATrackLastsAsLongAsItsClipWithOrWithoutADevice(bool hasDevice)
    {
        if (hasDevice) Listen();
        var source = Source();
        source.Clip = Clip("track", 0.5f);
        source.Play(delay: 0.2f);
        // Delay and clip make 0.2 + 0.5 = 0.7 seconds: it still plays at 0.6 and is over at 0.75,
        // also when nobody hears it.
        Loop.Run(0.6f);
        Assert.True(source.IsPlaying);
        Loop.Run(0.15f);
        Assert.False(source.IsPlaying);
        Assert.Equal(hasDevice ? 1 : 0, heard.Count);
    }

    [Fact]
    public void SoundsOverlapAndShareVolumeAndEnd()
    {
        Listen();
        var source = Source();
        source.Clip = Clip("music", 5);
        source.Play();
        source.PlayOver(Clip("a", 1));
        source.PlayOver(Clip("b", 1));
        source.Volume = 0.25f;
        Assert.Equal(["music", "a", "b"], heard.Select(voice => voice.Name));
        Assert.All(heard, voice => Assert.Equal(0.25f, voice.Volume));
        source.Play();
        // Playing again stops and restarts only the source's own track; what was played over it
        // goes on.
        Assert.Equal([true, false, false, false], heard.Select(voice => voice.Stopped));
        source.SceneObject.Active = false;
        Assert.All(heard, voice => Assert.True(voice.Stopped));
    }

    /// <summary>It takes longer to open than a field.</summary>
    [Fact]
    public void MusicIsHeardAsSoonAsThereIsADevice()
    {
        Loop.Start();
        var source = Source();
        (source.Clip, source.Loops) = (Clip("music", 5), true);
        source.Play();
        source.PlayOver(Clip("a", 1));
        Loop.RunFrame();
        Sounds.Device = this;
        Loop.RunFrame();
        Loop.RunFrame();
        // The looping track waits for the device, while the single sound is dropped instead of
        // coming late. The second frame shows that the track isn't started twice.
        Assert.Equal(["music"], heard.Select(voice => voice.Name));
    }

    [Fact]
    public void EverythingHoldsWhileNoFramesAreMade()
    {
        Listen();
        var source = Source();
        source.PlayOver(Clip("a", 1));
        Loop.Pause(true);
        Assert.True(heard[0].Paused);
        Loop.Pause(false);
        Assert.False(heard[0].Paused);
    }

    [Fact]
    public void AnOggFileTellsItsLength()
    {
        // The length is the position in the last page divided by the rate in the first: 66150 /
        // 44100 = 1.5.
        byte[] file =
        [
            .. "OggS"u8, .. new byte[24], .. "\u0001vorbis"u8, 0, 0, 0, 0, 2, .. BitConverter.GetBytes(44100), .. new byte[14],
            .. "OggS"u8, 0, 4, .. BitConverter.GetBytes(66150L), .. new byte[20],
        ];
        Assert.Equal(1.5f, SoundClip.FromFile("song", file).Length);
        // 40 bytes end right before the rate.
        Assert.Throws<FormatException>(() => SoundClip.FromFile("song", file[..40]));
    }
}
