/// <summary>The application: it is there from the first frame to the last, and holds what is true for all of the game.</summary>
public partial class App : Component
{
    public delegate void ApplicationUpdateCallback();
    public delegate void ApplicationPauseCallback(bool paused);

    static SystemLanguage? defaultLanguage;

    // Set by developers before the game begins.
    public static bool ReporterEnabled { get; set; }
    /// <summary>Every tutorial counts as done.</summary>
    public static bool TutorialDisabled { get; set; }
    /// <summary>Everything is unlocked.</summary>
    public static bool LockDisabled { get; set; }
    /// <summary>New players begin in the lobby.</summary>
    public static bool PrologueDisabled { get; set; }

    /// <summary>Shows more options. It is decided on this device, so nothing that matters may depend on it.</summary>
    public static bool IsAuthorizedUser { get; set; }

    /// <summary>How fast the game runs within engine time; battles have speed 1 or 2. 0 until the start has set it.</summary>
    public static float TimeScale { get; set; }

    /// <summary>The step of all gameplay.</summary>
    public static float DeltaTime => Time.Step * TimeScale;

    /// <summary>That of the device, which is asked only once.</summary>
    public static SystemLanguage DefaultLanguage
    {
        get => defaultLanguage ??= Device.SystemLanguage;
        set => defaultLanguage = value;
    }

    public static string Version => Device.Version;

    /// <summary>In each frame.</summary>
    public static event ApplicationUpdateCallback OnApplicationUpdate;

    /// <summary>True when the game is put aside, false when it comes back.</summary>
    public static event ApplicationPauseCallback OnApplicationPaused;

    protected override void EachFrame() => OnApplicationUpdate?.Invoke();

    protected override void WhenPaused(bool paused) => OnApplicationPaused?.Invoke(paused);
}
