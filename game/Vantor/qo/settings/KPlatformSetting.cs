namespace qo;

[ResourcePath("Settings/PlatformSetting")]
public class KPlatformSetting : KScriptableSingleton<KPlatformSetting>
{
    /// <summary>60 or 45; every other value means 30.</summary>
    public int frameRate = 60;

    public int FrameRate => frameRate;
}
