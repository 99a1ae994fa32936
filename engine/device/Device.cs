using System.Globalization;
using System.Net.NetworkInformation;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Facts about the machine and the program.</summary>
public static class Device
{
    static string? id;

    /// <summary>The same in every run from this data folder; letters and digits, fit for a folder's name.</summary>
    public static string Id
    {
        get
        {
            if (id is not null) return id;
            var file = DataFolder.File("device");
            var known = File.Exists(file) ? SafeFile.Patiently(() => File.ReadAllText(file)).Trim() : "";
            if (known.Length != 32 || !known.All(char.IsAsciiHexDigit)) Remember(known = Guid.NewGuid().ToString("N"), file);
            return id = known;
        }
    }

    static void Remember(string id, string file)
    {
        try
        {
            SafeFile.Write(file, System.Text.Encoding.ASCII.GetBytes(id));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"The device gets another id in the next run: {error.Message}");
        }
    }

    /// <summary>Numbers and dots alone.</summary>
    public static string Version { get; } = (Assembly.GetEntryAssembly() ?? Assembly.GetExecutingAssembly()).GetName().Version!.ToString(3);

    /// <summary>Two letters, such as "ko".</summary>
    public static string Language => CultureInfo.InstalledUICulture.TwoLetterISOLanguageName;

    public static SystemLanguage SystemLanguage => Language switch
    {
        "ko" => SystemLanguage.Korean,
        "en" => SystemLanguage.English,
        _ => SystemLanguage.Other,
    };

    /// <summary>Some way out exists; whether anybody answers is another question.</summary>
    public static bool HasNetwork => NetworkInterface.GetIsNetworkAvailable();

    public static string Model { get; } = $"{RuntimeInformation.OSArchitecture} with {Environment.ProcessorCount} processors";
    public static string OperatingSystem { get; } = RuntimeInformation.OSDescription;
    public static int MemoryInMegabytes { get; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>What draws; the window tells.</summary>
    public static string Graphics { get; set; } = "none";
}
