namespace qo;

/// <summary>The templates that the start of the game copies first.</summary>
[ResourcePath("Settings/AppSetting")]
public class KAppSetting : KScriptableSingleton<KAppSetting>
{
    public string globalManagerTemplatePath = "Global/Managers";
    public string globalCanvasTemplatePath = "Global/Canvas";

    public string GlobalManagerTemplatePath => globalManagerTemplatePath;
    public string GlobalCanvasTemplatePath => globalCanvasTemplatePath;

    protected override void OnInit() => Log.L("KAppSetting init");
}
