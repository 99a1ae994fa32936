/*
 * Checks a skeleton while it plays: when events and ends are told, how clips replace and follow
 * each other, and where bones stand. Most tests take a skeleton from Make, whose clock moves only
 * by their own calls of Update, and compare the list of what was told, in order. Others put
 * skeletons into a scene, and some let the Loop run to test clocks and memory.
 */
namespace Tests;

public class SkeletonTests : WorldTests
{
    /// <summary>
    /// Shared by the tests, so none may change it. A mix of 0 makes clips switch at once, which the
    /// expected positions rely on. Raise states no length and lasts until its last key at 1.
    /// </summary>
    static readonly SkeletonData puppet = SkeletonFiles.Read("Puppet", """
        {
          "mix": 0,
          "bones": { "Root": [0, 0], "Arm": ["Root", 0, 100], "Hand": ["Arm", 50, 100] },
          "slots": { "Arm": "Arm", "Hat": { "on": "Root", "shows": ["", "Cap", "Crown"] } },
          "skins": { "King": { "show": { "Hat": "Crown" } } },
          "clips": {
            "Idle": { "length": 1, "loops": true, "events": { "0": "Breath" } },
            "Raise": { "bones": { "Arm": { "turn": { "1": 90 } } } },
            "Attack": { "length": 1, "events": { "0": "Start", "0.5": ["Hit", "Sound"], "1": "Back" } }
          }
        }
        """);

    /// <summary>
    /// Events and ends go into the same list, so their order among each other is checked too.
    /// </summary>
    readonly List<string> told = [];

    Skeleton Make()
    {
        var skeleton = new Skeleton { Data = puppet, Clock = SkeletonClock.ByHand };
        skeleton.ClipEvent += (run, what) => told.Add($"{run.Clip.Name} {what.Name}");
        return skeleton;
    }

    [Fact]
    public void EventsAndTheEndAreToldOnceAndInOrder()
    {
        var skeleton = Make();
        skeleton.Play("Attack").Completed = run => told.Add("end");
        skeleton.Update(0);
        Assert.Equal(["Attack Start"], told);
        skeleton.Update(0.5f);
        // The time still stands at 0.5, and a step of nothing must not tell Hit and Sound again.
        skeleton.Update(0);
        Assert.Equal(["Attack Start", "Attack Hit", "Attack Sound"], told);
        // The step goes far past the end at 1: Back, which lies right on the end, still comes
        // before the end is told, and the second step adds nothing.
        skeleton.Update(5);
        skeleton.Update(5);
        Assert.Equal(["Attack Start", "Attack Hit", "Attack Sound", "Attack Back", "end"], told);
    }

    [Fact]
    public void ALongStepTellsEveryRoundOfALoop()
    {
        var skeleton = Make();
        var run = skeleton.Play("Idle", loop: true);
        run.Completed = _ => told.Add("round");
        skeleton.Update(0.9f);
        Assert.False(run.PlayedThrough);
        skeleton.Update(1.3f);
        Assert.True(run.PlayedThrough);
        // 0.9 + 1.3 = 2.2 passes the ends at 1 and 2. Each tells its round first and then the
        // Breath at 0 of the next.
        Assert.Equal(["Idle Breath", "round", "Idle Breath", "round", "Idle Breath"], told);
    }

    [Fact]
    public void TheNextClipCanBeSetFromTheEndOfOneAndShownAtOnce()
    {
        var skeleton = Make();
        skeleton.Play("Raise").Completed = _ =>
        {
            skeleton.Play("Attack");
            skeleton.Update(0);
            told.Add("set");
        };
        skeleton.Update(1.5f);
        // The Update within the callback doesn't tell Start at once; it waits until the callback
        // is done. The 0.5 seconds left of the step aren't given to Attack either, or Hit would be
        // told as well.
        Assert.Equal(["set", "Attack Start"], told);
        Assert.Equal("Attack", skeleton.Playing().Clip.Name);
    }

    [Fact]
    public void AReplacedClipCountsAsPlayedAndIsSilent()
    {
        var skeleton = Make();
        var attack = skeleton.Play("Attack");
        var waiting = skeleton.Queue("Idle");
        skeleton.ClipEvent += (_, what) =>
        {
            // Sound lies at the same time as Hit, yet stays silent: a clip replaced by a listener
            // tells nothing more, even in the middle of a step. The waiting Idle counts as played
            // without having begun.
            if (what.Name == "Hit") skeleton.Play("Raise");
        };
        skeleton.Update(0.4f);
        Assert.False(attack.PlayedThrough);
        skeleton.Update(2);
        Assert.True(attack.PlayedThrough);
        Assert.True(waiting.PlayedThrough);
        Assert.Equal(["Attack Start", "Attack Hit"], told);
    }

    [Theory]
    [InlineData(false, 0, 1)]
    [InlineData(false, 0.25f, 1.25f)]
    [InlineData(true, 0, 1)]
    [InlineData(true, 1.5f, 2.5f)]
    public void AQueuedClipFollowsTheEndOfTheRound(bool loop, float delay, float start)
    {
        var skeleton = Make();
        skeleton.Play("Idle", loop);
        skeleton.Update(0.3f);
        skeleton.Queue("Attack", delay: delay);
        // Stops 0.01 before the expected start. The next step ends 0.499 into Attack, just short
        // of Hit, and 0.002 more reaches it. This holds only if the part of a step beyond the
        // start counts for the queued clip. A delay counts from the end of the round, not from the
        // call: 1 + 1.5 = 2.5.
        skeleton.Update(start - 0.3f - 0.01f);
        Assert.Equal("Idle", skeleton.Playing().Clip.Name);
        skeleton.Update(0.01f + 0.499f);
        Assert.Contains("Attack Start", told);
        Assert.DoesNotContain("Attack Hit", told);
        skeleton.Update(0.002f);
        Assert.Contains("Attack Hit", told);
    }

    [Fact]
    public void WhatIsMissingIsSkipped()
    {
        var skeleton = Make();
        var idle = skeleton.Play("Idle", loop: true);
        Assert.Null(skeleton.Play("Fly"));
        Assert.Null(skeleton.Queue("Fly"));
        // A clip that doesn't exist leaves the one that plays alone.
        Assert.Same(idle, skeleton.Playing());
        Assert.False(skeleton.Attach("Shoes", "Cap"));
        Assert.False(skeleton.Attach("Hat", "Shoe"));
        Assert.True(skeleton.Attach("Hat", "Cap"));
        Assert.True(skeleton.Attach("Hat", "None"));
        Assert.Null(new Skeleton().Play("Idle"));
    }

    [Fact]
    public void BonesAreWhereTheClipsBringThem()
    {
        var skeleton = Make();
        var hand = puppet.FindBone("Hand");
        SceneObject.Create("Puppet", skeleton);
        skeleton.Transform.Position = new Vector3(3, 0, 0);
        Near(3.5f, 1, skeleton.PositionOf(hand));
        skeleton.Play("Raise");
        skeleton.Update(1);
        // Arm turns by 90 degrees around (0, 100), which brings Hand from (50, 100) to (0, 150):
        // 1.5 units above the object at x = 3.
        Near(3, 1.5f, skeleton.PositionOf(hand));
        skeleton.Transform.LocalScale = new Vector3(-2, 2, 1);
        Near(3, 3, skeleton.PositionOf(hand));

        var back = skeleton.Play("Idle", loop: true);
        // Overrides the puppet's mix of 0. After 0.25 of 0.5 seconds Arm is halfway back, at 45
        // degrees; the scale of -2 mirrors it to the left and makes the 0.5 from Arm to Hand 1.
        back.Mix = 0.5f;
        skeleton.Update(0.25f);
        var (sin, cos) = MathF.SinCos(MathF.PI / 4);
        Near(3 - cos, 2 + sin, skeleton.PositionOf(hand));
        skeleton.Stop();
        // Without a clip the rest pose is back: (0.5, 1) times (-2, 2), moved by 3, is (2, 2).
        Near(2, 2, skeleton.PositionOf(hand));
    }

    [Fact]
    public void OnACanvasDrawingsKeepTheirSize()
    {
        var skeleton = Make();
        new SceneObject("Portrait", Place.Center(10, 10)) { skeleton }.Place();
        Near(50, 100, skeleton.PositionOf(puppet.FindBone("Hand")));
    }

    [Fact]
    public void EachFollowsItsClock()
    {
        // FirstClip is set before Data here and after it below; both orders must start the clip.
        var scaled = SceneObject.Create("Scaled", new Skeleton { FirstClip = "Idle", Data = puppet }).Get<Skeleton>();
        var unscaled = SceneObject.Create("Unscaled", new Skeleton { Data = puppet, FirstClip = "Idle", Clock = SkeletonClock.Unscaled }).Get<Skeleton>();
        Time.Scale = 0;
        Loop.Run(1.1f);
        Assert.False(scaled.Playing().PlayedThrough);
        Assert.True(unscaled.Playing().PlayedThrough);
        Time.Scale = 2;
        Loop.Run(0.6f);
        Assert.True(scaled.Playing().PlayedThrough);
    }

    [Fact]
    public void SettledSkeletonsAllocateNothing()
    {
        for (var i = 0; i < 40; i++) SceneObject.Create("Puppet " + i, new Skeleton { Data = puppet, FirstClip = "Idle", Skin = "King" });
        var picture = new DrawList();
        EngineLog.ToConsole = false;
        long before = 0;
        for (var i = 0; i < 200; i++)
        {
            // The first 100 frames may allocate while buffers grow; only the second 100 count.
            if (i == 100) before = GC.GetAllocatedBytesForCurrentThread();
            Loop.Step();
            Loop.Draw(picture);
            Loop.EndFrame();
        }
        // Turned on again before the checks, so that a failed one doesn't leave the console silent
        // for other tests.
        EngineLog.ToConsole = true;
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // King puts Crown on Hat, so each of the 40 puppets draws two slots of four vertices.
        Assert.Equal(40 * 2 * 4, picture.Vertices.Length);
    }

    static void Near(float x, float y, Vector3 actual) => Assert.InRange((actual.XY() - new Vector2(x, y)).Length(), 0, 0.001f);
}
