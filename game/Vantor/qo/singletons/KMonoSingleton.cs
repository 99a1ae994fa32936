namespace qo;

/// <summary>A service that is a scene object somewhere below a manager root.</summary>
public abstract class KMonoSingleton<T> : Component where T : KMonoSingleton<T>
{
    static T _instance;

    public static bool IsAvailable => _instance != null;

    /// <summary>Null, with a line in the log, when no root carries one.</summary>
    public static T Instance
    {
        get
        {
            if (_instance != null) return _instance;
            _instance = KManagerRoot.FindInChildren<T>();
            if (_instance == null) Log.E("MonoSingleton must be placed under KManagerRoot.");
            else Initialize();
            return _instance;
        }
    }

    protected virtual void OnInit() { }

    protected override void WhenCreated()
    {
        // Somebody created earlier may have asked for this one already.
        if (ReferenceEquals(_instance, this)) return;
        if (_instance != null)
        {
            World.Destroy(SceneObject);
            return;
        }
        _instance = (T)this;
        Initialize();
        Log.L("Singleton instance for {0} is created.", typeof(T).FullName);
    }

    static void Initialize()
    {
        Log.L("[{0}] Initializing MonoSingleton instance", typeof(T).Name);
        _instance.OnInit();
    }
}
