/// <summary>A stored setting with its key and what it is until somebody sets it. Each write is kept at once.</summary>
public abstract class PrefsValue<T>(string prefsName, T defaultValue)
{
    /// <summary>
    /// Goes along with each read as the fallback; the constructor stores nothing.
    /// </summary>
    protected readonly T m_DefaultValue = defaultValue;
    protected readonly string m_Name = prefsName;

    public string Name => m_Name;

    public override string ToString() => Value.ToString();

    /// <summary>
    /// The subclasses keep no copy but go to the store on each access, so two objects with the same
    /// key see each other's writes.
    /// </summary>
    public abstract T Value { get; set; }
}

/// <summary>
/// Kept as the integer 1 or 0, so an IntPrefs with the same key would share its entry.
/// </summary>
public class BoolPrefs(string prefsName, bool defaultValue) : PrefsValue<bool>(prefsName, defaultValue)
{
    public override bool Value
    {
        get => UtilPrefs.GetBool(m_Name, m_DefaultValue);
        set => UtilPrefs.SetBool(m_Name, value);
    }

    /// <summary>
    /// Lets the setting stand directly in a condition. Each conversion reads the store again, and a
    /// null object throws.
    /// </summary>
    public static implicit operator bool(BoolPrefs prefs) => prefs.Value;
}

public class IntPrefs(string prefsName, int defaultValue) : PrefsValue<int>(prefsName, defaultValue)
{
    public override int Value
    {
        get => UtilPrefs.GetInt(m_Name, m_DefaultValue);
        set => UtilPrefs.SetInt(m_Name, value);
    }

    /// <summary>
    /// Two uses in one calculation are two reads; take a local copy where the number must not
    /// change in between.
    /// </summary>
    public static implicit operator int(IntPrefs prefs) => prefs.Value;
}

public class FloatPrefs(string prefsName, float defaultValue) : PrefsValue<float>(prefsName, defaultValue)
{
    public override float Value
    {
        get => UtilPrefs.GetFloat(m_Name, m_DefaultValue);
        set => UtilPrefs.SetFloat(m_Name, value);
    }

    public static implicit operator float(FloatPrefs prefs) => prefs.Value;
}

public class StringPrefs(string prefsName, string defaultValue) : PrefsValue<string>(prefsName, defaultValue)
{
    public override string Value
    {
        get => UtilPrefs.GetString(m_Name, m_DefaultValue);
        set => UtilPrefs.SetString(m_Name, value);
    }

    public static implicit operator string(StringPrefs prefs) => prefs.Value;
}
