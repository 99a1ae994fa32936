using Newtonsoft.Json;

namespace KOL.Vantor;

/// <summary>How the authoring tools name the classes of a tab, "{0}", and where they send their reports. In the game all of it is empty.</summary>
public class VantorPreferences : AssetSingleton<VantorPreferences>
{
    public static string TABLE_KEY_NAME_PLACEHOLDER_DEFAULT_VALUE = "{0}Key";
    public static string TABLE_NAME_PLACEHOLDER_DEFAULT_VALUE = "{0}Table";
    public static string TABLE_ITEM_NAME_PLACEHOLDER_DEFAULT_VALUE = "{0}TableItem";
    public static string TABLE_ASSET_NAME_PLACEHOLDER_DEFAULT_VALUE = "{0}TableAsset";
    public static string TABLE_CLIENT_ITEM_PLACEHOLDER_DEFAULT_VALUE = "Data";

    /// <summary>The address lets anybody write into the channel, so it is never stored: whoever wants reports sets it for the tool.</summary>
    [JsonIgnore] public string tableReportSlackWebHookUrl = Environment.GetEnvironmentVariable("VANTOR_TABLE_REPORT_URL") ?? "";
    public string tableKeyNamePlaceHolder = TABLE_KEY_NAME_PLACEHOLDER_DEFAULT_VALUE;
    public string tableNamePlaceHolder = TABLE_NAME_PLACEHOLDER_DEFAULT_VALUE;
    public string tableItemNamePlaceHolder = TABLE_ITEM_NAME_PLACEHOLDER_DEFAULT_VALUE;
    public string tableAssetNamePlaceHolder = TABLE_ASSET_NAME_PLACEHOLDER_DEFAULT_VALUE;
    public string tableClientItemPlaceHolder = TABLE_CLIENT_ITEM_PLACEHOLDER_DEFAULT_VALUE;

    public static string TABLE_REPORT_SLACK_WEBHOOK_URL { get => ""; set { } }
    public static string TABLE_KEY_NAME_PLACEHOLDER => "";
    public static string TABLE_NAME_PLACEHOLDER => "";
    public static string TABLE_ITEM_NAME_PLACEHOLDER => "";
    public static string TABLE_ASSET_NAME_PLACEHOLDER => "";
    public static string TABLE_CLIENT_ITEM_PLACEHOLDER => "";
}
