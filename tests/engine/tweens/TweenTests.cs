/*
 * Checks tweens frame by frame: the values they write, the callbacks they fire and when something
 * waiting on them is released. A test starts a tween on box or on a plain value, advances the game
 * loop, then compares the target's state with the words the callbacks left in calls. Time passes
 * only through the loop, mostly by Run with its fixed frame, while Restart and Complete take
 * effect at once, between frames. xUnit builds a new instance for each test, so calls and box
 * start fresh.
 */
namespace Tests;

public class TweenTests : WorldTests
{
    /// <summary>
    /// The durations are mostly multiples of this, so a tween of 0.2 ends on the second frame and
    /// one of 0.4 on the fourth.
    /// </summary>
    const float Frame = 0.1f;

    readonly List<string> calls = [];
    readonly Transform box;

    public TweenTests() => box = SceneObject.Create("Box").Transform;

    void Run(int frames)
    {
        for (var i = 0; i < frames; i++) Loop.RunFrame(Frame);
    }

    [Fact]
    public void AValueRunsFromItsStartToExactlyItsEnd()
    {
        var seen = new List<float>();
        Tween.Value(0.1f, 0.3f, 0.4f, seen.Add).Ease(Ease.Linear).OnStep(() => calls.Add("step")).OnComplete(() => calls.Add("done"));
        // Four frames of 0.05 each cover the way from 0.1 to 0.3. The two frames after that must
        // add neither a value nor a callback.
        Run(6);
        Assert.Equal([0.15f, 0.2f, 0.25f, 0.3f], seen, (a, b) => MathF.Abs(a - b) < 1e-6f);
        // The steps before may carry rounding errors, but the last value has to be the given end
        // itself, so it is compared without tolerance.
        Assert.Equal(0.3f, seen[^1]);
        Assert.Equal(["step", "step", "step", "step", "done"], calls);
    }

    [Fact]
    public void ScaledTweensStandStillWhileTimeDoes()
    {
        box.MoveTo(Vector3.UnitX, 0.2f);
        var real = SceneObject.Create("Real").Transform;
        real.MoveTo(Vector3.UnitX, 0.2f).Unscaled();
        // With the scale at zero only the unscaled tween still receives time, so box stays at its
        // start while the other one arrives.
        Time.Scale = 0;
        Run(3);
        Assert.Equal(Vector3.Zero, box.Position);
        Assert.Equal(Vector3.UnitX, real.Position);
    }

    [Fact]
    public void ARestartBeginsAtTheRecordedStartEvenAfterTheEnd()
    {
        box.LocalScale = new Vector3(2);
        var press = box.ScaleTo(1, 0.2f).Ease(Ease.Linear);
        Run(3);
        Assert.False(press.IsRunning);
        // A scale set after the end must not become the new start: Restart writes the recorded 2
        // back before any frame runs, and one frame later the scale is halfway to 1, at 1.5.
        box.LocalScale = new Vector3(5);
        press.Restart();
        Assert.Equal(new Vector3(2), box.LocalScale);
        Run(1);
        Assert.Equal(1.5f, box.LocalScale.X, 5);
        Run(1);
        Assert.Equal(Vector3.One, box.LocalScale);
    }

    [Fact]
    public void APausedTweenWaitsWhereItIs()
    {
        var tween = box.MoveTo(Vector3.UnitX, 0.2f).Ease(Ease.Linear);
        Run(1);
        tween.Pause();
        Run(5);
        Assert.Equal(0.5f, box.Position.X, 5);
        // A paused tween still counts as unfinished, so whatever waits for it goes on waiting
        // through the five idle frames.
        Assert.True(tween.KeepsWaiting);
        tween.Play();
        Run(1);
        Assert.Equal(1, box.Position.X);
        Assert.False(tween.KeepsWaiting);
    }

    /// <summary>
    /// One frame of 0.1 out of 0.4 leaves x at 0.25, where a plain kill stops it. The last column
    /// lists the callbacks in order: completing alone tells OnComplete but not OnKill, and
    /// completing quietly tells neither.
    /// </summary>
    [Theory]
    [InlineData("kill", 0.25f, "killed")]
    [InlineData("kill complete", 1, "done killed")]
    [InlineData("complete", 1, "done")]
    [InlineData("complete quietly", 1, "")]
    public void EverythingOnATargetCanBeEnded(string how, float x, string told)
    {
        box.MoveTo(Vector3.UnitX, 0.4f).Ease(Ease.Linear).OnComplete(() => calls.Add("done")).OnKill(() => calls.Add("killed"));
        // Shows that ending the tweens of box leaves those of another target running to their end.
        var other = SceneObject.Create("Other").Transform;
        other.MoveTo(Vector3.UnitX, 0.4f);
        Run(1);
        if (how.StartsWith("kill")) box.KillTweens(complete: how.EndsWith("complete"));
        else box.CompleteTweens(quietly: how.EndsWith("quietly"));
        Run(10);
        Assert.Equal(x, box.Position.X, 5);
        Assert.Equal(told, string.Join(" ", calls));
        Assert.Equal(1, other.Position.X);
    }

    [Fact]
    public void ThereAndBackGoesOnUntilItIsEnded()
    {
        // The delay uses up the first frame, hence the leading 0. After that each way takes two
        // frames: 0.5, 1, 0.5, 0.
        var blink = Tween.Value(0, 1, 0.2f, x => box.LocalRotation = x).Ease(Ease.Linear).ThereAndBack().Forever().Delay(0.1f).On(box);
        var seen = new List<float>();
        for (var i = 0; i < 9; i++)
        {
            Run(1);
            seen.Add(MathF.Round(box.LocalRotation, 3));
        }
        Assert.Equal([0, 0.5f, 1, 0.5f, 0, 0.5f, 1, 0.5f, 0], seen);
        // An endless tween still has an end value: Complete jumps to 1, although the last frame
        // left the value at 0.
        blink.Complete();
        Assert.Equal(1, box.LocalRotation);
        Assert.False(blink.KeepsWaiting);
    }

    [Fact]
    public void ADestroyedTargetEndsItsTweenWithoutAWord()
    {
        var tween = box.MoveTo(Vector3.UnitX, 0.4f).OnStep(() => calls.Add("step")).OnComplete(() => calls.Add("done")).OnKill(() => calls.Add("killed"));
        // Not even OnKill is told when the target goes, yet KeepsWaiting turns false, so nothing
        // waits forever on a destroyed object.
        World.DestroyNow(box.SceneObject);
        Run(10);
        Assert.Empty(calls);
        Assert.False(tween.KeepsWaiting);
    }

    [Fact]
    public void ASequencePlaysItsPartsInOrderAndAgainFromTheFirstStart()
    {
        box.LocalScale = new Vector3(3);
        // On the time line, the move runs from 0 to 0.2 and the scaling beside it from 0 to 0.4.
        // The wait starts after the longer of the two and ends at 0.6, and the last scaling ends
        // at 0.8.
        var sequence = Tween.Sequence()
            .Then(() => calls.Add("start"))
            .Then(box.MoveTo(Vector3.UnitX, 0.2f)).With(box.ScaleTo(1, 0.4f).Ease(Ease.Linear).OnComplete(() => calls.Add("small")))
            .Wait(0.2f)
            .Then(() => calls.Add("waited"))
            .Then(box.ScaleTo(0, 0.2f))
            .OnComplete(() => calls.Add("done"));
        Run(2);
        Assert.Equal(["start"], calls);
        // At 0.2 the move has arrived, while the scale is halfway from 3 to 1, at 2.
        Assert.Equal((1, 2), (box.Position.X, MathF.Round(box.LocalScale.X, 4)));
        Run(3);
        Assert.Equal(["start", "small"], calls);
        Run(4);
        Assert.Equal(["start", "small", "waited", "done"], calls);
        Assert.Equal(Vector3.Zero, box.LocalScale);

        sequence.Restart();
        // Two parts change the scale, so rewinding has to end at the start of the earlier one, 3,
        // and not at the 1 from which the later one began.
        Assert.Equal((0, 3), (box.Position.X, box.LocalScale.X));
        calls.Clear();
        // Completing from the beginning still calls every callback once, in the order of the time
        // line.
        sequence.Complete();
        Assert.Equal(["start", "small", "waited", "done"], calls);
        Assert.Equal(Vector3.Zero, box.LocalScale);
    }

    [Fact]
    public void APunchSwingsAndComesBackToTheSizeBefore()
    {
        box.LocalScale = new Vector3(2, 2, 1);
        box.PunchScale(new Vector3(0.3f, 0.3f, 0), 0.2f);
        var (least, most) = (2f, 2f);
        for (var i = 0; i < 13; i++)
        {
            // Uses the loop's default frame, because 0.1 would give only two samples of the whole
            // swing.
            Loop.RunFrame();
            (least, most) = (MathF.Min(least, box.LocalScale.X), MathF.Max(most, box.LocalScale.X));
        }
        // The scale must pass its size of 2 in both directions, reaching nearly the full 0.3
        // upwards and less downwards, and must finish on exactly the size before.
        Assert.InRange(most, 2.2f, 2.3f);
        Assert.InRange(least, 1.8f, 1.95f);
        Assert.Equal(new Vector3(2, 2, 1), box.LocalScale);
    }

    [Fact]
    public void RoutinesAndTasksWaitForTheEnd()
    {
        IEnumerator<Wait> Steps()
        {
            yield return box.MoveTo(Vector3.UnitX, 0.2f);
            calls.Add("routine");
        }
        async Task Work()
        {
            await box.ScaleTo(2, 0.2f);
            calls.Add("task");
        }
        Scheduler.Run(Steps());
        // Both waits are started before any frame runs. Two frames bring the tweens to their end,
        // and the waiting code has gone on by the fourth, the routine ahead of the task.
        Work().Forget();
        Run(2);
        Assert.Empty(calls);
        Run(2);
        Assert.Equal(["routine", "task"], calls);
    }

    [Fact]
    public void AnErrorEndsOneTweenAndNoOther()
    {
        using var log = new HeardLog(isProvoked: true);
        // On ties the value tween to box, which is how the logged error can name the object's
        // path.
        Tween.Value(0, 1, 1, _ => throw new InvalidOperationException("broken")).On(box);
        box.MoveTo(Vector3.UnitX, 0.2f);
        Run(3);
        Assert.Contains("/Box", Assert.Single(log.Errors));
        Assert.Equal(1, box.Position.X);
    }

    [Fact]
    public void RunningTweensAllocateNothing()
    {
        for (var i = 0; i < 100; i++)
        {
            var target = SceneObject.Create("Target").Transform;
            if (i % 2 == 0) target.MoveTo(new Vector3(i, 1, 0), 1).ThereAndBack().Forever();
            else target.ScaleTo(2, 1).Ease(Curve.EaseInOut).Forever();
        }
        // Three seconds take every one second tween through several rounds, so work done only at
        // the start or the first repeat is not counted below.
        Run(30);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
