/*
 * Loads the version at the first access and keeps it; without the asset the code is 0 and the name
 * null. SetVersion changes only the object in memory.
 */
namespace Vantor;

/// <summary>The version that the file "vantor_version" names.</summary>
public class VantorVersion
{
    static VantorVersion instance;

    public int versionCode;
    public string versionName;

    public static VantorVersion Instance => instance ??= Assets.Load<VantorVersion>("vantor_version") ?? new VantorVersion();

    public static int VersionCode => Instance.versionCode;
    public static string VersionName => Instance.versionName;

    public static void SetVersion(int first, int middle, int last)
    {
        // 1.4.12 gives 100000 + 4000 + 12 = 104012. Codes sort like their versions while middle
        // stays below 100 and last below 1000.
        Instance.versionCode = first * 100000 + middle * 1000 + last;
        Instance.versionName = $"{first}.{middle}.{last}";
    }
}
