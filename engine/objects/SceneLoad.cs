namespace Engine;

/// <summary>A scene on its way: it waits at 90 % until it may become active.</summary>
public sealed class SceneLoad : WaitObject
{
    readonly Task prepared;

    internal SceneLoad(SceneSource source, bool adds)
    {
        Source = source;
        Adds = adds;
        prepared = source.Prepare?.Invoke() ?? Task.CompletedTask;
    }

    internal SceneSource Source { get; }
    internal bool Adds { get; }

    /// <summary>Switch it off to keep the scene at 90 % for a while.</summary>
    public bool AllowActivation { get; set; } = true;

    public float Progress => IsDone ? 1 : prepared.IsCompleted ? 0.9f : 0;
    public bool IsDone { get; private set; }
    public Scene? Scene { get; private set; }
    public Exception? Error { get; private set; }

    public override bool KeepsWaiting => !IsDone;

    internal bool IsReady => prepared.IsCompleted && AllowActivation;

    internal void Finish(Scene scene)
    {
        Scene = scene;
        IsDone = true;
        if (prepared.Exception is { } error) EngineLog.Exception(error, $"the assets of scene {Source.Name}");
    }

    internal void Fail(Exception error)
    {
        Error = error;
        IsDone = true;
        EngineLog.Exception(error, $"scene {Source.Name}");
    }
}
