/// <summary>Stored settings by key. Each write is kept at once.</summary>
public static class UtilPrefs
{
    /// <summary>
    /// The default takes the same way as a stored value: true becomes 1 and is read back as true.
    /// Any number other than 0 counts as true.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue) => Preferences.Get(key, defaultValue ? 1 : 0) != 0;
    public static void SetBool(string key, bool value) => Preferences.Set(key, value ? 1 : 0);

    public static int GetInt(string key, int defaultValue) => Preferences.Get(key, defaultValue);
    public static void SetInt(string key, int value) => Preferences.Set(key, value);

    /// <summary>
    /// The type of the default picks the overload of Preferences.Get, so it has to stay a float
    /// here.
    /// </summary>
    public static float GetFloat(string key, float defaultValue) => Preferences.Get(key, defaultValue);
    public static void SetFloat(string key, float value) => Preferences.Set(key, value);

    public static string GetString(string key, string defaultValue) => Preferences.Get(key, defaultValue);
    public static void SetString(string key, string value) => Preferences.Set(key, value);

    /// <summary>An enumeration value, stored by name.</summary>
    public static T Get<T>(string key, T defaultValue) where T : struct, Enum => Enum.Parse<T>(Preferences.Get(key, defaultValue.ToString()));
    /// <summary>
    /// Storing the name lets members be reordered or renumbered. After a member is renamed,
    /// Enum.Parse in Get throws on the old name.
    /// </summary>
    public static void Set<T>(string key, T value) where T : struct, Enum => Preferences.Set(key, value.ToString());
}
