using KOL.Vantor.Table;

/// <summary>Texts by key in the language of the player.</summary>
public static class Localize
{
    public delegate void LanguageChangeHandler();

    const string kLanguagePrefs = "lang";

    /// <summary>Each with the key of its own name, in the order in which they are offered.</summary>
    static readonly OrderedDictionary<SystemLanguage, string> s_SupportLanguages = new()
    {
        [SystemLanguage.Korean] = LocalizeKey.Localize_Language_Korean,
        [SystemLanguage.English] = LocalizeKey.Localize_Language_English,
    };

    static SystemLanguage s_DefaultLanguage = SystemLanguage.English;
    static SystemLanguage s_CurrentLanguage;

    static Localize() => Preferences.CameLate += static () =>
    {
        if (ForThisRun is not null || Chosen is not { } chosen) return;
        Language = chosen;
        GameEvent.LocalizeChange(chosen);
    };

    public static event LanguageChangeHandler OnLanguageChanged;

    public static SystemLanguage Language
    {
        get => s_CurrentLanguage;
        set
        {
            if (value == s_CurrentLanguage) return;
            s_CurrentLanguage = value;
            OnLanguageChanged?.Invoke();
            UtilPrefs.Set(kLanguagePrefs, value);
        }
    }

    /// <summary>Goes before what the player chose, and isn't stored. Set it before Initialize.</summary>
    public static SystemLanguage? ForThisRun { get; set; }

    public static SystemLanguage[] SupportedLanguages => [.. s_SupportLanguages.Keys];

    /// <summary>Null until the player has chosen one.</summary>
    static SystemLanguage? Chosen => Enum.TryParse(UtilPrefs.GetString(kLanguagePrefs, ""), out SystemLanguage chosen) && IsSupport(chosen) ? chosen : null;

    public static string LanguageKey => GetLanguageKey(s_CurrentLanguage);

    /// <summary>The language that the player chose, or else the one of the device.</summary>
    public static void Initialize()
    {
        if (ForThisRun is { } asked)
        {
            s_DefaultLanguage = s_CurrentLanguage = asked;
            return;
        }
        s_DefaultLanguage = s_CurrentLanguage = Chosen ?? GetSupportedDefaultLanguage(App.DefaultLanguage);
    }

    public static string GetLanguageKey(SystemLanguage language) => s_SupportLanguages[language];

    public static bool IsSupport(SystemLanguage language) => s_SupportLanguages.ContainsKey(language);

    public static SystemLanguage GetSupportedDefaultLanguage(SystemLanguage language) => IsSupport(language) ? language : s_DefaultLanguage;

    public static void SetDefaultLanguage(SystemLanguage language) => s_DefaultLanguage = language;

    public static void AddSupportLanguage(SystemLanguage language, string languageKey) => s_SupportLanguages.Add(language, languageKey);

    /// <summary>A key without a text is answered as it is.</summary>
    public static string Get(string key) => Get(key, s_CurrentLanguage);

    public static string Get(string key, SystemLanguage language) => Table.Localize.Get(key) is { } row ? Get(row, language) : key;

    public static string Get(TableLocalizeData row, SystemLanguage language) => language == SystemLanguage.Korean ? row.kr : row.en;

    /// <summary>The text with its places such as {0} filled in. Missing values are written as nothing.</summary>
    public static string Format(string key, object arg0) => Fill(key, [arg0]);

    public static string Format(string key, object arg0, object arg1, params ReadOnlySpan<object> more) => Fill(key, [arg0, arg1, .. more]);

    /// <summary>A text that doesn't fit its values is shown as it is: better than none.</summary>
    static string Fill(string key, object[] args)
    {
        var text = Get(key);
        try
        {
            return string.Format(text, args);
        }
        catch (FormatException)
        {
            EngineLog.Error($"The text {key}, \"{text}\", doesn't fit its {args.Length} values: mend its places in the table of texts.");
            return text;
        }
    }
}
