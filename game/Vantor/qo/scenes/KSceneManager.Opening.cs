using System.Reflection;

namespace qo;

public partial class KSceneManager
{
    /// <summary>From here on the scene only waits for permission to come in.</summary>
    const float LoadedUntilActivation = 0.89f;

    /// <param name="sceneLoadingContext">The loading screen, or null.</param>
    /// <param name="canBeContinued">Asked in each frame once the scene is ready; null lets it in at once.</param>
    public void OpenScene<T>(KSceneParam sceneParam, KUIScreenSceneLoadingInterface sceneLoadingContext = null, Func<bool> canBeContinued = null) where T : KScene
    {
        if (_isTransitionNow)
        {
            Log.E("Cannot open scene now. Scene transition is in progress.");
            return;
        }
        var name = typeof(T).GetCustomAttribute<SceneAttribute>()?.FileName ?? typeof(T).FullName;
        if (!Scenes.IsRegistered(name))
        {
            Log.E("Cannot open scene '{0}': no scene is registered by that name.", name);
            return;
        }
        StartFirstScene();
        OpenSceneAsyncProcess<T>(name, sceneParam, sceneLoadingContext, canBeContinued).Forget();
    }

    public async Task OpenSceneAsyncProcess<T>(string sceneName, KSceneParam sceneParam, KUIScreenSceneLoadingInterface sceneLoadingContext, Func<bool> canBeContinued) where T : KScene
    {
        Log.L("Loading scene '{0}' start.", sceneName);
        _isTransitionNow = true;
        try
        {
            if (sceneLoadingContext is not null) await Open(sceneLoadingContext);
            LeaveCurrentScene<T>(sceneParam);
            await Load(sceneName, sceneLoadingContext, canBeContinued);
        }
        catch
        {
            StayInCurrentScene();
            throw;
        }
        finally
        {
            // A scene that can't be loaded must not leave the player behind the loading screen.
            if (sceneLoadingContext is not null) await Close(sceneLoadingContext);
            _isTransitionNow = false;
        }
        Log.L("Loading view removing animation done.");
    }

    void LeaveCurrentScene<T>(KSceneParam sceneParam) where T : KScene
    {
        _sceneParam = sceneParam;
        _oldSceneType = _sceneType;
        _sceneType = typeof(T);
        if (_currentScene != null)
        {
            _actionSceneUnload?.Invoke(_currentScene);
            _currentScene.InvokeOnSceneUnloading();
        }
        CallHook(typeof(T), "InvokeOnSceneLoading");
    }

    /// <summary>It has been told that it ends.</summary>
    void StayInCurrentScene()
    {
        _sceneParam = null;
        _sceneType = _oldSceneType;
        if (_currentScene != null) _actionSceneLoad?.Invoke(_currentScene);
    }

    /// <summary>Until it has appeared, or is gone because somebody has closed it before that.</summary>
    static async Task Open(KUIScreenSceneLoadingInterface sceneLoadingContext)
    {
        if (!sceneLoadingContext.Open()) return;
        if (sceneLoadingContext.State == KUIState.disabled) sceneLoadingContext.State = KUIState.opening;
        while (sceneLoadingContext.State is not (KUIState.enabled or KUIState.disabled)) await Tasks.NextFrame();
    }

    static async Task Load(string sceneName, KUIScreenSceneLoadingInterface sceneLoadingContext, Func<bool> canBeContinued)
    {
        var load = Scenes.Load(sceneName);
        load.AllowActivation = false;
        Log.L("Loading scene '{0}' started.", sceneName);
        while (!load.IsDone)
        {
            if (sceneLoadingContext is not null) sceneLoadingContext.LoadingProgress = load.Progress;
            if (load.Progress > LoadedUntilActivation && !load.AllowActivation) load.AllowActivation = canBeContinued?.Invoke() ?? true;
            await Tasks.NextFrame();
        }
        if (load.Error is not null) throw load.Error;
        Log.L("Loading scene '{0}' done. removing loading view...", sceneName);
    }

    static async Task Close(KUIScreenSceneLoadingInterface sceneLoadingContext)
    {
        sceneLoadingContext.LoadingProgress = 1;
        sceneLoadingContext.Close();
        while (sceneLoadingContext.State is KUIState.toBeClosing or KUIState.closing) await Tasks.NextFrame();
    }
}
