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
    public static string Id => id ??= IdIn(DataFolder.File("device"));

    /// <summary>One that can't be read or written is another one in the next run, and what the file holds stays.</summary>
    internal static string IdIn(string file)
    {
        var fresh = Guid.NewGuid().ToString("N");
        try
        {
            var known = SafeFile.Exists(file) ? SafeFile.Patiently(() => File.ReadAllText(file)).Trim() : "";
            if (known.Length == 32 && known.All(char.IsAsciiHexDigit)) return known;
            SafeFile.Write(file, System.Text.Encoding.ASCII.GetBytes(fresh));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"The device has an id for this run alone: {error.Message}");
        }
        return fresh;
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
