/// <summary>The application: what holds for all of the game.</summary>
public class App : Component
{
    static SystemLanguage? defaultLanguage;

    /// <summary>How fast the game runs within engine time; battles have speed 1 or 2. 0 until the start has set it.</summary>
    public static float TimeScale { get; set; }

    /// <summary>The step of all gameplay.</summary>
    public static float DeltaTime => Time.Step * TimeScale;

    /// <summary>That of the device, which is asked only once.</summary>
    public static SystemLanguage DefaultLanguage
    {
        get => defaultLanguage ??= Device.Language switch
        {
            "ko" => SystemLanguage.Korean,
            "en" => SystemLanguage.English,
            _ => SystemLanguage.Other,
        };
        set => defaultLanguage = value;
    }

    public static string Version => Device.Version;
}
