/// <summary>Where the content of this version of the game lies. The start fills it from the gateway.</summary>
public static class KolAddressableAssetsSetting
{
    /// <summary>Without it, nothing is downloaded.</summary>
    public static string CdnAddress { get; set => field = value?.TrimEnd('/'); } = "";
    public static string Stage { get; set; } = "dev";
    public static string Platform { get; set; } = "aos";
    public static string DataVersion { get; set; } = "";

    public static string RemoteLoadPath => $"{CdnAddress}/{Stage}/{Platform}/{DataVersion}";
    public static string RemoteBuildPath => $"ServerData/{Stage}/{Platform}/{DataVersion}";
    public static string CatalogVersion => DataVersion;
}
