using System.Reflection;

namespace qo.Service.GameProvisioning;

/// <summary>What the service is told about the device and the program.</summary>
public class KolEnvironments
{
    public string GameClientVer { get; set; } = Device.Version;
    public string DeviceId { get; set; } = Device.Id;
    /// <summary>"win", "mac", "aos", "ios" or "unknown".</summary>
    public string DeviceOs { get; set; }
    public string DeviceOsVer { get; set; }
    /// <summary>The store that the program came from. Ours comes from none.</summary>
    public string MarketId { get; set; } = "apk";
    public string GameProvisionVer { get; set; } = "gameProvisionVer";
    /// <summary>The gateway tells it.</summary>
    public string GameDataVer { get; set; } = "gameDataVer";
    public string ProjectId { get; set; } = Assembly.GetEntryAssembly()?.GetName().Name;
    public string LangCode { get; set; } = Device.SystemLanguage.ToString();

    public KolEnvironments() : this(OperatingSystemName()) { }

    internal KolEnvironments(string operatingSystem)
    {
        var words = operatingSystem.Split(' ');
        DeviceOs = ShortName(words[0].ToLowerInvariant());
        DeviceOsVer = words.Length > 1 ? words[1] : "";
    }

    static string ShortName(string system)
    {
        if (system.Contains("windows")) return "win";
        if (system.Contains("mac")) return "mac";
        if (system.Contains("and")) return "aos";
        return system.Contains("ip") ? "ios" : "unknown";
    }

    /// <summary>The name first, as players know it: these systems describe themselves as "Microsoft Windows" and "Darwin".</summary>
    static string OperatingSystemName()
    {
        if (OperatingSystem.IsWindows()) return "Windows " + Environment.OSVersion.Version;
        return OperatingSystem.IsMacOS() ? "Mac " + Environment.OSVersion.Version : Device.OperatingSystem;
    }
}
