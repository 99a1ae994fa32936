using System.Collections.Concurrent;

namespace Engine;

/// <summary>Brings what was awaited back to the thread of the frames, whoever finished it.</summary>
sealed class MainThread : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> posted = new();
    readonly int thread = Environment.CurrentManagedThreadId;
    volatile bool closed;

    public override void Post(SendOrPostCallback callback, object? state)
    {
        if (!closed) posted.Enqueue((callback, state));
    }

    public override void Send(SendOrPostCallback callback, object? state)
    {
        if (Environment.CurrentManagedThreadId == thread) callback(state);
        else throw new NotSupportedException("Other threads post to the frame loop, they don't wait for it.");
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Only what is there now: what these post in turn waits for the next frame.</summary>
    public void Run()
    {
        for (var left = posted.Count; left > 0 && posted.TryDequeue(out var next); left--)
        {
            try
            {
                next.Callback(next.State);
            }
            catch (Exception error)
            {
                EngineLog.Exception(error, "a task");
            }
        }
    }

    public void Close()
    {
        closed = true;
        posted.Clear();
    }
}
