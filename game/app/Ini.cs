/// <summary>The player's settings. Each read asks the store again and each write is kept at once.</summary>
public static class Ini
{
    /// <summary>What the versions are before the first start.</summary>
    public const string NotSetString = "notset";

    static readonly StringPrefs initialVersion = new("ini.version", NotSetString);
    static readonly StringPrefs initialFullVersion = new("ini.fullversion", NotSetString);
    static readonly BoolPrefs hasPrologueFinished = new("ini.prologue", false);
    static readonly BoolPrefs isMusicOn = new("ini.music", true);
    static readonly BoolPrefs isSoundOn = new("ini.sound", true);
    static readonly BoolPrefs isVibrationOn = new("ini.vibrate", true);
    static readonly BoolPrefs isSkillActivationFxOn = new("ini.skillactivefx", true);
    static readonly BoolPrefs isAutoBattleOn = new("ini.autobattle", false);
    static readonly BoolPrefs isControlGuideCleared = new("ini.touchguide", false);
    static readonly DictionaryPrefs<string, bool> newGachas = new("ini.newGachas", []);
    static readonly BoolPrefs isInstantUpgrade = new("ini.instantUpgrade", false);

    /// <summary>The version of the latest start.</summary>
    public static string InitialVersion { get => initialVersion.Value; set => initialVersion.Value = value; }
    public static string InitialFullVersion { get => initialFullVersion.Value; set => initialFullVersion.Value = value; }

    public static bool HasPrologueFinished { get => hasPrologueFinished.Value; set => hasPrologueFinished.Value = value; }

    public static bool IsMusicOn { get => isMusicOn.Value; set => isMusicOn.Value = value; }
    public static bool IsSoundOn { get => isSoundOn.Value; set => isSoundOn.Value = value; }
    public static bool IsVibrationOn { get => isVibrationOn.Value; set => isVibrationOn.Value = value; }

    /// <summary>Whether the battle stops for a moment to show who casts an active skill.</summary>
    public static bool IsSkillActivationFxOn { get => isSkillActivationFxOn.Value; set => isSkillActivationFxOn.Value = value; }
    public static bool IsAutoBattleOn { get => isAutoBattleOn.Value; set => isAutoBattleOn.Value = value; }

    public static bool IsControlGuideCleared { get => isControlGuideCleared.Value; set => isControlGuideCleared.Value = value; }

    /// <summary>Artifacts are upgraded without the animation.</summary>
    public static bool IsInstantUpgrade { get => isInstantUpgrade.Value; set => isInstantUpgrade.Value = value; }

    /// <summary>Rewards of the gacha that are marked as new. Each read is a copy: write it back to keep a change.</summary>
    public static Dictionary<string, bool> NewGachas { get => newGachas.Value; set => newGachas.Value = value; }

    public static void Initialize()
    {
        InitialVersion = Device.Version;
        InitialFullVersion = App.Version;
    }

    public static void SetNewGacha(string key, bool value)
    {
        var gachas = NewGachas;
        gachas[key] = value;
        NewGachas = gachas;
    }

    /// <summary>True for each key that was ever set, whatever it was set to.</summary>
    public static bool GetNewGacha(string key) => NewGachas.ContainsKey(key);
}
