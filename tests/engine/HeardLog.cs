namespace Tests;

/// <summary>Hears what the engine logs, until it is disposed.</summary>
sealed class HeardLog : IDisposable
{
    /// <param name="isProvoked">The test means to cause the lines, so they don't stand on the console.</param>
    public HeardLog(bool isProvoked = false)
    {
        EngineLog.ToConsole = !isProvoked;
        EngineLog.Written += Hear;
    }

    /// <summary>Such as "Warning: ...".</summary>
    public List<string> Lines { get; } = [];

    /// <summary>Errors and exceptions, with their stacks.</summary>
    public List<string> Errors { get; } = [];

    public void Dispose()
    {
        EngineLog.Written -= Hear;
        EngineLog.ToConsole = true;
    }

    void Hear(LogKind kind, string text, string stack)
    {
        Lines.Add($"{kind}: {text}");
        if (kind >= LogKind.Error) Errors.Add($"{text}\n{stack}");
    }
}
