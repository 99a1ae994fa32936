namespace Engine;

/// <summary>Writes that hold up no frame: another thread does them one after the other.</summary>
/// <remarks>Of two that wait for the same file only the later one is done. The program ends when nothing is left to write.</remarks>
public static class WriteBehind
{
    static readonly Lock turn = new();
    static readonly OrderedDictionary<string, Action> waiting = [];
    static Task work = Task.CompletedTask;
    static bool isWorking;

    static WriteBehind() => AppDomain.CurrentDomain.ProcessExit += static (_, _) => Finish();

    public static void Add(string path, Action write)
    {
        lock (turn)
        {
            waiting[path] = write;
            if (isWorking) return;
            isWorking = true;
            work = Task.Run(Work);
        }
    }

    /// <summary>Waits until nothing is left to write: before somebody reads what was written.</summary>
    public static void Finish()
    {
        Task last;
        lock (turn) last = work;
        last.Wait();
    }

    static void Work()
    {
        while (TakeNext() is { } write)
            try
            {
                write();
            }
            catch (Exception error)
            {
                EngineLog.Exception(error, "a write behind the frames");
            }
    }

    static Action? TakeNext()
    {
        lock (turn)
        {
            isWorking = waiting.Count > 0;
            if (!isWorking) return null;
            var next = waiting.GetAt(0).Value;
            waiting.RemoveAt(0);
            return next;
        }
    }
}
