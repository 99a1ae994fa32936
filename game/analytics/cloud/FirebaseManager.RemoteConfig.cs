/*
 * Lays the values of a local JSON file over the defaults and gives them out by type. A fetch
 * starts from the defaults, reads the file away from the calling thread and merges what it finds.
 * The getters all go through Setting, which turns a value into text that they then parse. Defaults
 * must be set before the fetch, which copies them.
 */
using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Vantor;

public enum RemoteConfigStatus
{
    NotInitialized = 0,
    Initialized = 1,
}

// Settings that can be changed without a new version: the file "remote.json" in the data folder, names and values.
public partial class FirebaseManager
{
    const string SettingsFile = "remote.json";
    const int Tries = 3;

    Dictionary<string, object> m_Default = [];
    JObject settings = [];

    public RemoteConfigStatus RemoteConfigStatus { get; private set; }

    /// <summary>Counts from the next start of the remote settings on.</summary>
    public void SetRemoteConfigDefaultValue(Dictionary<string, object> map) => m_Default = map;

    public void InitializeRemoteConfig() => FetchRemoteConfigDataAsync().Forget();

    /// <summary>What can't be read in a few tries leaves the defaults.</summary>
    public async Task FetchRemoteConfigDataAsync()
    {
        RemoteConfigStatus = RemoteConfigStatus.NotInitialized;
        // A fresh copy, so the merge below leaves m_Default alone. While the file is being read,
        // the getters already answer with the defaults.
        settings = JObject.FromObject(m_Default);
        for (var left = Tries; left > 0; left--)
        {
            var read = Task.Run(ReadSettings);
            // WhenAny doesn't throw when the read fails, so the failure can be examined below and
            // tried again.
            await Task.WhenAny(read);
            if (read.GetTaskResult() == TaskResult.Completed)
            {
                // Merge overrides single values, joins objects member by member and appends
                // arrays: [1,2] with [3] gives [1,2,3]. A null in the file leaves the default.
                settings.Merge(read.Result);
                RemoteConfigStatus = RemoteConfigStatus.Initialized;
                return;
            }
            EngineLog.Warning($"The remote settings can't be read: {read.Exception?.InnerException?.Message}");
            await Tasks.UnscaledSeconds(1);
        }
    }

    /// <summary>
    /// Lower case matters because a JSON true arrives as "True". Whatever isn't listed is false, a
    /// missing key too.
    /// </summary>
    public bool GetRemoteConfigBoolean(string key) => Setting(key).ToLowerInvariant() is "true" or "1" or "yes" or "on" or "t" or "y";

    /// <summary>0 for what is no number.</summary>
    public long GetRemoteConfigLong(string key) => long.TryParse(Setting(key), CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>
    /// "0.5" is read alike in every culture. GetRemoteConfigLong gives 0 for it, as it is no whole
    /// number.
    /// </summary>
    public double GetRemoteConfigDouble(string key) => double.TryParse(Setting(key), CultureInfo.InvariantCulture, out var number) ? number : 0;

    public string GetRemoteConfigString(string key) => Setting(key);

    public T GetRemoteConfigObject<T>(string key) => Setting(key) is { Length: > 0 } json ? JsonConvert.DeserializeObject<T>(json) : default;

    /// <summary>
    /// The default of a value type is never null and so picks its arm; that of string is null and
    /// falls to the last. Results are boxed as their own type, since unboxing to T needs the exact
    /// one.
    /// </summary>
    public T GetRemoteConfigValue<T>(string key) => (T)(default(T) switch
    {
        bool => (object)GetRemoteConfigBoolean(key),
        int => (int)GetRemoteConfigLong(key),
        long => GetRemoteConfigLong(key),
        float => (float)GetRemoteConfigDouble(key),
        double => GetRemoteConfigDouble(key),
        _ => typeof(T) == typeof(string) ? GetRemoteConfigString(key) : GetRemoteConfigObject<T>(key),
    });

    /// <summary>Empty without a value.</summary>
    string Setting(string key) => settings[key] switch
    {
        null => "",
        JValue value => value.ToString(CultureInfo.InvariantCulture),
        var tree => tree.ToString(Formatting.None),
    };

    /// <summary>
    /// A missing file counts as a successful read with nothing in it, while broken JSON throws and
    /// leads to another try.
    /// </summary>
    static JObject ReadSettings()
    {
        var file = DataFolder.File(SettingsFile);
        return File.Exists(file) ? JObject.Parse(File.ReadAllText(file)) : [];
    }
}
