/*
 * Runs an iterator one step at a time, each yielded Wait telling when the next step may come.
 * StepWhenDue asks IsDue, then Step moves the iterator on and hands its new wait to Await. Once
 * IsRunning is false, through End or Stop, it stays so and no further step is made.
 */
namespace Engine;

/// <summary>The handle of steps that are spread over frames.</summary>
public sealed class Routine : WaitObject
{
    readonly IEnumerator<Wait> steps;
    Wait wait;
    double resumeAt;
    int waitsSince;
    bool stepping;

    internal Routine(IEnumerator<Wait> steps) => this.steps = steps;

    internal Component? Owner { get; init; }
    internal SceneObject? Link { get; init; }
    internal bool LooksOnlyWhenDue { get; init; }
    internal bool Unscaled { get; init; }
    internal Routine? Parent { get; init; }

    public object? Tag { get; internal init; }

    /// <summary>Not yet at its end and not stopped.</summary>
    public bool IsRunning { get; private set; } = true;

    /// <summary>Stopped before its end: whoever waits for it waits for good.</summary>
    public bool WasStopped { get; private set; }

    /// <summary>
    /// An exception also passes through End, so whoever waits for a routine that failed goes on.
    /// </summary>
    public override bool KeepsWaiting => IsRunning || WasStopped;

    internal void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        WasStopped = true;
        // A child started by this routine stops with it; one that it merely waits for has another
        // Parent and runs on.
        if (wait.Subject is Routine child && ReferenceEquals(child.Parent, this)) child.Stop();
        // During a step the iterator is still executing, so Step disposes of it after MoveNext
        // returns.
        if (!stepping) steps.Dispose();
    }

    /// <summary>Makes a step when what it waits for has come.</summary>
    internal void StepWhenDue(bool endOfFrame)
    {
        if (!IsRunning) return;
        // Ends the routine even in the middle of a wait. With LooksOnlyWhenDue the check is left
        // to Step, so the object may be inactive in between.
        if (Link is not null && !LooksOnlyWhenDue && !IsThere(Link))
        {
            Stop();
            return;
        }
        if (IsDue(endOfFrame)) Step();
    }

    internal void Step()
    {
        if (stepping) return;
        if (LooksOnlyWhenDue && !IsThere(Link!))
        {
            Stop();
            return;
        }
        stepping = true;
        try
        {
            var more = steps.MoveNext();
            if (!IsRunning) steps.Dispose();
            else if (more) Await(steps.Current);
            else End();
        }
        catch (Exception error)
        {
            End();
            EngineLog.Exception(error, Owner is null ? "a routine" : $"a routine of {Owner}");
        }
        finally
        {
            stepping = false;
        }
    }

    void End()
    {
        IsRunning = false;
        steps.Dispose();
    }

    void Await(in Wait next)
    {
        wait = next.What == Wait.Kind.Routine
            ? Wait.For(Routines.StartInside(this, (IEnumerator<Wait>)next.Subject!))
            : next;
        waitsSince = Time.Frame;
        // NaN would carry over into resumeAt, and no time compares as reaching it, so the wait
        // would never end.
        var seconds = float.IsNaN(wait.Duration) ? 0 : wait.Duration;
        resumeAt = (UnscaledClock ? Time.UnscaledNow : Time.Now) + seconds;
    }

    bool UnscaledClock => Unscaled || wait.What == Wait.Kind.UnscaledSeconds;

    bool IsDue(bool endOfFrame)
    {
        // Stands before the frame check: begun in frame 10, this wait can end in frame 10, but one
        // of 0 seconds in frame 11 at the earliest.
        if (wait.What == Wait.Kind.EndOfFrame) return endOfFrame;
        // Nobody goes on in the frame in which the wait began.
        if (endOfFrame || Time.Frame == waitsSince) return false;
        return wait.What switch
        {
            Wait.Kind.Seconds or Wait.Kind.UnscaledSeconds => (UnscaledClock ? Time.UnscaledNow : Time.Now) >= resumeAt,
            Wait.Kind.Until => ((Func<bool>)wait.Subject!)(),
            Wait.Kind.Object => !((WaitObject)wait.Subject!).KeepsWaiting,
            Wait.Kind.Task => ((Task)wait.Subject!).IsCompleted,
            _ => true,
        };
    }

    static bool IsThere(SceneObject o) => !o.Destroyed && o.ActiveInHierarchy;
}
