/*
 * Checks what SoundManager sends to the sound device: which clip, how often and how loud. The
 * constructor loads the game tables, where the sounds are looked up, and puts an Ear in place of
 * the device; Dispose takes it out again. Delays and clip lengths pass by running the frame loop.
 */
using KOL.Vantor.Table;

namespace Tests;

public class SoundManagerTests : WorldTests
{
    readonly Ear heard = new();

    public SoundManagerTests()
    {
        // On another thread, because here the awaited loads would wait for frames.
        Task.Run(GameTables.Load).Wait();
        Sounds.Device = heard;
    }

    public override void Dispose()
    {
        Sounds.Device = null;
        base.Dispose();
    }

    [Fact]
    public void EveryRowHasItsSound()
    {
        // Assert.All goes through the whole table before it fails, so one run names all the rows
        // without a clip.
        Assert.All(Table.Sound.Values, row => Assert.True(row.Clip is not null, $"{row.Key} has no sound {row.clip_name}."));
    }

    [Fact]
    public void OneMusicPlaysAndLoops()
    {
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_BGM_Main);
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_BGM_Battle, delay: 0.5f);
        // The delayed music must not have started yet; Single would throw if it had.
        Assert.Equal("Meadow", heard.Played.Single().Clip);
        Loop.Run(0.6f);
        Assert.Equal("Battle", heard.Played[1].Clip);
    }

    /// <summary>Somebody had the settings open at the start.</summary>
    [Fact]
    public void MusicThatIsOffStaysOffWhenTheSettingsComeLate()
    {
        Ini.IsMusicOn = false;
        var folder = DataFolder.Path;
        // Leaves the folder, so that going back to it below happens while its file is locked.
        DataFolder.UseTemporary();
        using var log = new HeardLog(isProvoked: true);
        // FileShare.None keeps others from opening the file, so the manager starts without being
        // able to read that music is off. FileMode.Open also demands that the file exists by now.
        using (new FileStream(Path.Combine(folder, "preferences"), FileMode.Open, FileAccess.Read, FileShare.None))
        {
            DataFolder.Use(folder);
            SoundManager.Instance.Initialize();
        }
        Preferences.Set("next", 7);
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_BGM_Main);
        // The music is still handed to the device, but with volume 0, as the setting made before
        // the lock demands.
        Assert.Equal(0, heard.Played.Single().Volume);
        DataFolder.UseTemporary();
    }

    [Fact]
    public void ARowSoundsOnlySoOftenAtOnce()
    {
        var row = Table.Sound.Get(SoundKey.Sound_Common_Button_Default);
        // Asks two times more than the row allows; the surplus is dropped, and so are the unknown
        // key and null, without an exception.
        for (var i = 0; i < row.limit + 2; i++) SoundManager.Instance.OnPlay(row.Key);
        SoundManager.Instance.OnPlay("no such sound");
        SoundManager.Instance.OnPlay(null);
        Assert.Equal(row.limit, heard.Played.Count);
        // Once the clips have run out their places are free, and the same row sounds again.
        Loop.Run(row.Clip.Length + 0.1f);
        SoundManager.Instance.OnPlay(row.Key);
        Assert.Equal(row.limit + 1, heard.Played.Count);
    }

    [Theory]
    [InlineData(0.025f)]
    [InlineData(0.03f)]
    public void TypedLinesTickEvenly(float pause)
    {
        Scheduler.Run(Typewriter.Type(new Label { Text = new string('a', 60) }, pause, () => false, real: true));
        var ticks = new List<int>();
        for (var frame = 0; frame < 80; frame++)
        {
            // Notes the frame in which a new tick was first seen, at most one per frame.
            if (heard.Played.Count > ticks.Count) ticks.Add(frame);
            Loop.RunFrame();
        }
        var gaps = ticks.Zip(ticks.Skip(1), (one, next) => next - one).ToList();
        // Gaps of 2 and 3 frames pass, 2 and 4 don't, since a pause that is no whole number of
        // frames must be rounded somewhere. The minimum count keeps a nearly silent run from
        // passing.
        Assert.True(gaps.Count > 5 && gaps.Max() - gaps.Min() <= 1, $"Frames between ticks: {string.Join(' ', gaps)}");
    }

    [Theory]
    [InlineData(0.03f, 0)]
    [InlineData(0.031f, 0.031f)]
    public void AlmostSilentIsSilent(float asked, float given)
    {
        SoundManager.Instance.SetSoundVolume(asked);
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Button_Default);
        // 0.03 itself still counts as silence; just above it the volume is passed on unchanged.
        Assert.Equal(given, heard.Played[0].Volume);
    }
}
