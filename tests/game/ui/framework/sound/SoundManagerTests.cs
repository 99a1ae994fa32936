using KOL.Vantor.Table;

namespace Tests;

public class SoundManagerTests : WorldTests
{
    class Heard : ISoundDevice, ISoundVoice
    {
        public readonly List<(string Clip, float Volume)> Played = [];

        public ISoundVoice Play(SoundClip clip, bool loops, float volume)
        {
            Played.Add((clip.Name, volume));
            return this;
        }

        public void SetVolume(float volume) { }
        public void SetPaused(bool paused) { }
        public void Stop() { }
    }

    readonly Heard heard = new();

    public SoundManagerTests() => Sounds.Device = heard;

    public override void Dispose()
    {
        Sounds.Device = null;
        base.Dispose();
    }

    [Fact]
    public void ARowSoundsOnlySoOftenAtOnce()
    {
        var row = Table.Sound.Get(SoundKey.Sound_Common_Button_Default);
        for (var i = 0; i < row.limit + 2; i++) SoundManager.Instance.OnPlay(row.Key);
        SoundManager.Instance.OnPlay("no such sound");
        SoundManager.Instance.OnPlay(null);
        Assert.Equal(row.limit, heard.Played.Count);
        Loop.Run(row.Clip.Length + 0.1f);
        SoundManager.Instance.OnPlay(row.Key);
        Assert.Equal(row.limit + 1, heard.Played.Count);
    }

    [Theory]
    [InlineData(0.03f, 0)]
    [InlineData(0.031f, 0.031f)]
    public void AlmostSilentIsSilent(float asked, float given)
    {
        SoundManager.Instance.SetSoundVolume(asked);
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Button_Default);
        Assert.Equal(given, heard.Played[0].Volume);
    }
}
