using System.Reflection;

namespace qo;

public enum KSceneMode
{
    Single,
    Additive,
}

/// <summary>Opens scenes by their classes, with a loading screen if wanted, and starts each one that has been loaded.</summary>
public partial class KSceneManager : KMonoSingleton<KSceneManager>
{
    public KActionScene _actionSceneLoad;
    public KActionScene _actionSceneUnload;

    KScene _currentScene;
    bool _isTransitionNow;
    bool _isFirstStartDue;
    KSceneParam _sceneParam;
    Type _sceneType;
    Type _oldSceneType;

    public KScene CurrentScene => _currentScene;
    public bool IsTransitionNow => _isTransitionNow;

    protected override void OnInit()
    {
        Scenes.SceneLoaded += OnSceneLoaded;
        Scenes.SceneUnloaded += OnSceneUnloaded;
        Scenes.ActiveChanged += OnActiveSceneChanged;
        InitCurrentScene();
        // In the next frame at the latest: whatever is created together with this manager is there by then.
        _isFirstStartDue = Scenes.Active.IsLoaded;
        if (_isFirstStartDue) StartFirstSceneSoon().Forget();
    }

    protected override void WhenDestroyed()
    {
        Scenes.SceneLoaded -= OnSceneLoaded;
        Scenes.SceneUnloaded -= OnSceneUnloaded;
        Scenes.ActiveChanged -= OnActiveSceneChanged;
    }

    public void InitCurrentScene()
    {
        var scene = World.Find<KScene>(inactive: true);
        if (scene is null)
        {
            Log.E("Cannot find KScene component in this scene.");
            Log.E("KScene<KSceneParam> is required to use QO Scene Manager.");
            return;
        }
        _currentScene = scene;
        _sceneType = scene.GetType();
    }

    // The lasting scene is always there.
    void OnSceneLoaded(Scene scene) => OnSceneLoaded(scene, Scenes.Loaded.Count > 2 ? KSceneMode.Additive : KSceneMode.Single);

    public void OnSceneLoaded(Scene scene, KSceneMode mode)
    {
        Log.L("Scene '{0}' is loaded. ({1} mode)", scene.Name, mode);
        _isFirstStartDue = false;
        _currentScene = World.Find<KScene>();
        if (_currentScene is null)
        {
            Log.E("Cannot find KScene component in this scene.");
            return;
        }
        _currentScene.SceneHandle = scene;
        _sceneType ??= _currentScene.GetType();
        // The scene may open the next one while it starts.
        var (started, param) = (_currentScene, _sceneParam);
        _sceneParam = null;
        Start(started, param);
        _actionSceneLoad?.Invoke(started);
        if (_oldSceneType is not null) CallHook(started.GetType(), "InvokeOnSceneUnloaded");
    }

    /// <summary>The scene that was there before this manager, unless it has been started already.</summary>
    public void StartFirstScene()
    {
        if (_isFirstStartDue) OnSceneLoaded(Scenes.Active, KSceneMode.Single);
    }

    async Task StartFirstSceneSoon()
    {
        await Tasks.NextFrame();
        StartFirstScene();
    }

    public void OnSceneUnloaded(Scene scene)
    {
        Log.L("Scene '{0}' is unloaded.", scene.Name);
        Log.L("Unloading unused assets...");
        Assets.ForgetUnused().Forget();
    }

    public void OnActiveSceneChanged(Scene before, Scene now) =>
        Log.L("Active scene changed to '{1}', originally was '{0}'.", before.Name, now.Name);

    /// <summary>Starts it in the next frame.</summary>
    public async Task InvokeOnSceneLoaded(Scene scene)
    {
        await Tasks.NextFrame();
        OnSceneLoaded(scene, KSceneMode.Single);
    }

    /// <summary>Whatever goes wrong in a scene, screens can still be opened and closed over it.</summary>
    static void Start(KScene scene, KSceneParam param)
    {
        try
        {
            scene.InvokeInitScene(param);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, $"the start of {scene}");
        }
    }

    /// <summary>The handlers belong to a class of scenes, not to one that lives.</summary>
    void CallHook(Type sceneType, string hook) => ClassUtil.GetSupertype(sceneType, typeof(KScene<,,>))
        .GetMethod(hook, BindingFlags.Public | BindingFlags.Static)
        .CreateDelegate<Action<SceneObject>>()(_currentScene == null ? null : _currentScene.SceneObject);
}
