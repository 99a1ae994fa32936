/*
 * Runs an AnimationPlayer on a one-second clip and checks when events and the end are told. Clip
 * events and end callbacks write to the same list, so its order shows who spoke first. With
 * Time.Scale at 0 the player can still go on by unscaled time, and several tests cross between the
 * two ways.
 */
namespace Tests;

public class AnimationPlayerTests : WorldTests
{
    readonly List<string> told = [];
    readonly ClipPlayer clips;
    readonly AnimationPlayer player;

    class Hears(List<string> told) : Component
    {
        /// <summary>
        /// The clip's events find this method by its name, so the two must be renamed together.
        /// </summary>
        public void OnBeat(string what) => told.Add(what);
    }

    public AnimationPlayerTests()
    {
        clips = new ClipPlayer { PlaysAtOnce = false };
        // X runs from 0 to 10 in one second, and both events share the moment 0.5 to show how ties
        // are handled.
        clips.Add(new Clip("Open").Position((0, 0, 0), (1, 10, 0)).Event(0.5f, "OnBeat", "one").Event(0.5f, "OnBeat", "two"));
        player = new AnimationPlayer { animation = clips };
        SceneObject.Create("Panel", clips, player, new Hears(told));
    }

    [Fact]
    public void ItTellsOnceThatTheClipHasEnded()
    {
        player.OnPlay(() => told.Add("end"));
        Loop.Run(0.6f);
        Assert.Equal(["one", "two"], told);
        Loop.Run(1);
        Assert.Equal(["one", "two", "end"], told);
        Assert.Equal(10, player.Transform.LocalPosition.X, 0.001f);
        Assert.False(player.IsPlaying());
    }

    [Fact]
    public void WhilePausedItGoesOnAndSendsOneEventAFrame()
    {
        Time.Scale = 0;
        player.IsUnscaledTimeMode = true;
        player.OnPlay(() => told.Add("end"));
        // Nothing may be told before 0.5 is reached. From there each frame sends one event, so
        // "two" waits for the next frame.
        while (player.time < 0.5f)
        {
            Assert.Empty(told);
            Loop.RunFrame();
        }
        Assert.Equal(["one"], told);
        Loop.RunFrame();
        Assert.Equal(["one", "two"], told);
        Loop.Run(0.6f);
        Assert.Equal("end", told[^1]);
    }

    [Fact]
    public void APauseAfterAnEventDoesNotRepeatIt()
    {
        player.IsUnscaledTimeMode = true;
        player.OnPlay(null);
        // Both events have passed when time stops at about 0.7; the switch to unscaled time must
        // not send them again.
        Loop.Run(0.7f);
        Time.Scale = 0;
        Loop.Run(0.2f);
        Assert.Equal(["one", "two"], told);
    }

    [Fact]
    public void APoseIsShownAndStays()
    {
        // Sixty frames make a second: frame 30 is 0.5 seconds, and X is 5.
        player.SetAnimationFrame(30);
        Loop.RunFrame();
        Assert.Equal((30, 5f, false), (player.GetAnimationFrame(), player.Transform.LocalPosition.X, player.IsPlaying()));
        // The time wraps around the one-second clip: 2.5 leaves 0.5, not the end at 1.
        player.SetClampAnimationTime(2.5f);
        Assert.Equal(0.5f, player.time);
        player.OnContinuePlay();
        Loop.Run(0.2f);
        Assert.InRange(player.time, 0.65f, 0.75f);
    }

    [Fact]
    public void ALoopTellsOfItsFirstRoundOnly()
    {
        player.IsLoop = true;
        player.OnPlay(() => told.Add("end"));
        // Three rounds end in this time, but the callback is told once.
        Loop.Run(3.5f);
        Assert.Single(told, "end");
        Assert.True(player.IsPlaying());
        player.OnStop(complete: false);
        Loop.RunFrame();
        Assert.False(player.IsPlaying());
    }

    [Fact]
    public void CopiesOfALoopAreInStep()
    {
        // The flower is made later than the clock's start, yet its clip must stand at the current
        // time modulo its length of one second. That keeps copies made at different moments
        // together.
        Loop.Run(0.3f);
        var late = new ClipPlayer { new Clip("Sway").Position((0, 0, 0), (1, 10, 0)) };
        SceneObject.Create("Flower", late, new AnimationLoop());
        Loop.Run(1);
        Assert.Equal((float)(Time.Now % 1), late.State.Time, 0.001f);
    }
}
