using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Waits for async methods on the frame loop. What follows an await runs on the main thread.</summary>
/// <remarks>Any other task can be awaited there too. When the program quits, none of them goes on.</remarks>
public static class Tasks
{
    static readonly List<Pending> pending = [];
    static CancellationTokenSource quitting = new();

    /// <summary>Cancelled when the program quits, for work on other threads.</summary>
    public static CancellationToken Quitting => quitting.Token;

    public static Task NextFrame(CancellationToken cancel = default) => Until(static () => true, cancel);

    public static Task EndOfFrame(CancellationToken cancel = default) => Add(new Pending(static () => true, cancel) { AtEndOfFrame = true });

    /// <summary>Scaled time.</summary>
    public static Task Seconds(float seconds, CancellationToken cancel = default)
    {
        var at = Time.Now + seconds;
        return Until(() => Time.Now >= at, cancel);
    }

    /// <summary>Unscaled time.</summary>
    public static Task UnscaledSeconds(float seconds, CancellationToken cancel = default)
    {
        var at = Time.UnscaledNow + seconds;
        return Until(() => Time.UnscaledNow >= at, cancel);
    }

    /// <summary>Tested once in each frame, from the next one on.</summary>
    public static Task Until(Func<bool> condition, CancellationToken cancel = default) => Add(new Pending(condition, cancel));

    /// <summary>What routines wait for: a tween, a scene load, another routine.</summary>
    public static Task For(WaitObject subject, CancellationToken cancel = default) => Until(() => !subject.KeepsWaiting, cancel);

    public static TaskAwaiter GetAwaiter(this WaitObject subject) => For(subject).GetAwaiter();

    public static async Task<(A, B)> Both<A, B>(Task<A> a, Task<B> b) => (await a, await b);

    /// <summary>Lets it run alone: an error reaches the log, a cancellation nobody.</summary>
    public static async void Forget(this Task task)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, "a forgotten task");
        }
    }

    internal static void Step(bool endOfFrame)
    {
        for (int i = 0, end = pending.Count; i < end; i++)
        {
            if (!pending[i].TryFinish(endOfFrame)) continue;
            pending.RemoveAt(i--);
            end--;
        }
    }

    internal static void Quit()
    {
        quitting.Cancel();
        pending.Clear();
    }

    internal static void Reset()
    {
        Quit();
        quitting = new CancellationTokenSource();
    }

    static Task Add(Pending wait)
    {
        pending.Add(wait);
        return wait.Task;
    }

    sealed class Pending(Func<bool> condition, CancellationToken cancel)
    {
        readonly TaskCompletionSource done = new();
        readonly int since = Time.Frame;

        public Task Task => done.Task;
        public bool AtEndOfFrame { get; init; }

        public bool TryFinish(bool endOfFrame)
        {
            if (cancel.IsCancellationRequested) return done.TrySetCanceled(cancel);
            if (AtEndOfFrame != endOfFrame || (!endOfFrame && Time.Frame == since)) return false;
            try
            {
                return condition() && done.TrySetResult();
            }
            catch (Exception error)
            {
                return done.TrySetException(error);
            }
        }
    }
}
