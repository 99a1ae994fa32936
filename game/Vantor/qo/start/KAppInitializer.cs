/*
 * Sets the frame rate and copies the global manager and canvas templates, in whichever scene first
 * holds such an object. With lazyBinding off, Init runs at creation; otherwise WhenStarted leaves
 * it to a routine one frame later. An available KSceneManager is the sign that the work is done.
 */
namespace qo;

/// <summary>Starts this framework in a scene, unless an earlier scene has done so.</summary>
public class KAppInitializer : Component
{
    public KActionBool _actionAppInitialized;

    /// <summary>Off, it starts as soon as this object is created.</summary>
    [ReadOnlyOnRuntime] public bool lazyBinding = true;

    public static bool IsReady() => KMonoSingleton<KSceneManager>.IsAvailable;

    public void Init()
    {
        if (IsReady()) return;
        Loop.FrameRate = KPlatformSetting.Instance.FrameRate switch
        {
            60 => 60,
            45 => 45,
            _ => 30,
        };
        Log.L("Init global...");
        Create("manager", KAppSetting.Instance.GlobalManagerTemplatePath);
        Create("canvas", KAppSetting.Instance.GlobalCanvasTemplatePath);
        // Comes after both copies, so that the global canvas exists when the first scene starts.
        // Without a scene manager there is nothing to start it.
        if (IsReady()) KSceneManager.Instance.StartFirstScene();
        _actionAppInitialized?.Invoke(lazyBinding);
    }

    protected override void WhenCreated()
    {
        if (!lazyBinding) Init();
    }

    protected override void WhenStarted()
    {
        if (!IsReady()) StartRoutine(InitNextFrame());
    }

    IEnumerator<Wait> InitNextFrame()
    {
        yield return Wait.Frame;
        // Init checks IsReady again, because another initializer may have run during the frame
        // waited for.
        Init();
    }

    static void Create(string what, string path)
    {
        if (Templates.Find(path) is { } template) template.Copy();
        else Log.E("There is no template of the global {0} at \"{1}\".", what, path);
    }
}
