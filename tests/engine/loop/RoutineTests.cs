/*
 * Checks when routines, delayed calls and tasks go on, and what ends them. Steps writes a mark
 * before its first wait and after each one, so the shared list shows how far a routine has come.
 * Time passes only through Loop, by frames whose length a test may choose. Routines belong to the
 * host component, while Scheduler and Tasks are asked directly.
 */
namespace Tests;

public class RoutineTests : WorldTests
{
    class Host : Component;

    readonly Host host = new();
    readonly List<string> steps = [];

    public RoutineTests() => SceneObject.Create("Host", host);

    IEnumerator<Wait> Steps(string name, params Wait[] waits)
    {
        steps.Add(name + "0");
        for (var i = 0; i < waits.Length; i++)
        {
            yield return waits[i];
            steps.Add(name + (i + 1));
        }
    }

    [Fact]
    public void ARoutineRunsAtOnceToItsFirstWait()
    {
        host.StartRoutine(Steps("a", Wait.Frame, Wait.Seconds(0.1f)));
        Assert.Equal(["a0"], steps);
        Loop.RunFrame(0.05f);
        Assert.Equal(["a0", "a1"], steps);
        // The 0.1 seconds count from the frame that wrote "a1", so 0.05 is too little, and 0.05 +
        // 0.06 is enough.
        Loop.RunFrame(0.05f);
        Assert.Equal(2, steps.Count);
        Loop.RunFrame(0.06f);
        Assert.Equal(["a0", "a1", "a2"], steps);
    }

    [Fact]
    public void ScaledWaitsStandStillWhileTimeDoes()
    {
        host.StartRoutine(Steps("scaled", Wait.Seconds(0.1f)));
        host.StartRoutine(Steps("real", Wait.UnscaledSeconds(0.1f)));
        Time.Scale = 0;
        Loop.Run(1);
        Assert.Equal(["scaled0", "real0", "real1"], steps);
    }

    [Fact]
    public void AStoppedInnerRoutineNeverResumesItsParent()
    {
        var inner = host.StartRoutine(Steps("inner", Wait.Seconds(5)));
        host.StartRoutine(Steps("outer", Wait.For(inner)));
        inner.GetType();
        host.StopRoutine(inner);
        // Long enough for the inner wait of 5 seconds, had it not been stopped.
        Loop.Run(10, 0.1f);
        Assert.Equal(["inner0", "outer0"], steps);
    }

    [Fact]
    public void ARoutineEndsWithTheDeactivationOfItsObject()
    {
        host.StartRoutine(Steps("a", Wait.Frame));
        host.SceneObject.Active = false;
        // Back on before any frame runs, so the routine has to end at the switch and not at the
        // next look.
        host.SceneObject.Active = true;
        Loop.Run(1);
        Assert.Equal(["a0"], steps);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void LinksToAnObjectDifferInWhenTheyLook(bool watches, bool runs)
    {
        var link = host.SceneObject;
        // The object is off from about 0.1 to 0.2 seconds, and the call is due at 0.5. With
        // endsWith the gap already cancels it; with needs only the state when it is due counts.
        Scheduler.Call(0.5f, () => steps.Add("done"), endsWith: watches ? link : null, needs: watches ? null : link);
        Loop.Run(0.1f);
        link.Active = false;
        Loop.Run(0.1f);
        link.Active = true;
        Loop.Run(1);
        Assert.Equal(runs, steps.Contains("done"));
    }

    [Fact]
    public void ADelayedCallNeverRunsInsideTheCall()
    {
        Scheduler.Call(0, () => steps.Add("done"), tag: "t");
        Assert.Empty(steps);
        // The tag finds the call as long as it is waiting.
        Assert.True(Scheduler.IsRunning("t"));
        Loop.RunFrame();
        Assert.Equal(["done"], steps);
        Assert.False(Scheduler.IsRunning("t"));
    }

    [Fact]
    public void TasksComeBackToTheMainThreadAndEndWithTheProgram()
    {
        var main = Environment.CurrentManagedThreadId;
        async Task Work()
        {
            await Task.Run(() => Thread.Sleep(1));
            // The task went on in the thread pool, and the rest has to wait for a frame of the
            // loop. Should this fail, "back" is never added and the test fails below.
            Assert.Equal(main, Environment.CurrentManagedThreadId);
            steps.Add("back");
            await Tasks.Seconds(1);
            steps.Add("late");
        }
        var work = Work();
        // The pool works in real time, so frames are run until the mark appears, at most 1000 of
        // them.
        for (var i = 0; i < 1000 && steps.Count == 0; i++)
        {
            Thread.Sleep(1);
            Loop.RunFrame();
        }
        Loop.Quit();
        // Twice the wait that is still open, which after Quit must neither finish nor write
        // "late".
        Loop.Run(2);
        Assert.Equal(["back"], steps);
        Assert.False(work.IsCompleted);
    }
}
