using System.Text;
using Vantor;

/// <summary>Switches that can be changed without a new version. A new one is a field of RemoteConfigData.</summary>
public static class RemoteConfig
{
    static readonly StringBuilder s_Sb = new();

    public static RemoteConfigData data;

    /// <summary>Two characters that tell which test the player is in.</summary>
    public static string Version => s_Sb.Clear().Append(data.testFlag ? '0' : '1').Append(data.testValue == "" ? '0' : '1').ToString();

    /// <param name="isUse">False leaves the remote settings out.</param>
    public static void Bind(bool isUse) => data.Bind(isUse);

    public static void PostProcess() { }
}

public struct RemoteConfigData
{
    public RemoteVersion lastestVersion;
    public RemoteVersion strictVersion;
    public bool testFlag;
    public string testValue;

    public void Import()
    {
        testFlag = FirebaseManager.Instance.GetRemoteConfigBoolean("ABTestExample");
        testValue = FirebaseManager.Instance.GetRemoteConfigString("TEST_VALUE");
    }

    public void Bind(bool isUse)
    {
        if (isUse) Import();
        else Default();
    }

    public void Default() => testFlag = true;
}

public struct RemoteVersion
{
    public string ios;
    public string android;

    public readonly string current => android;

    /// <summary>Too old to play.</summary>
    public readonly bool IsRejected(string version) => new VersionCode(version).CompareTo(new VersionCode(android)) < 0;
}
