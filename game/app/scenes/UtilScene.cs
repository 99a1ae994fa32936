public delegate void OnSceneLoaded();

/// <param name="progress">From 0 to 1.</param>
public delegate void OnSceneProgress(float progress);

/// <summary>Loads scenes in the background.</summary>
public static class UtilScene
{
    public static void Run(string sceneName, OnSceneLoaded onSceneLoaded = null, OnSceneProgress onSceneProgress = null) =>
        RunAsync(sceneName, onSceneLoaded, onSceneProgress).Forget();

    /// <summary>Replaces the present scenes as soon as the new one is ready. Progress is told in each frame until then.</summary>
    public static async Task RunAsync(string sceneName, OnSceneLoaded onSceneLoaded = null, OnSceneProgress onSceneProgress = null)
    {
        var load = Scenes.Load(sceneName);
        load.AllowActivation = false;
        while (!load.IsDone)
        {
            load.AllowActivation = load.Progress >= 0.9f;
            onSceneProgress?.Invoke(load.AllowActivation ? 1 : load.Progress);
            await Tasks.NextFrame();
        }
        if (load.Error is not null) throw load.Error;
        onSceneLoaded?.Invoke();
    }
}
