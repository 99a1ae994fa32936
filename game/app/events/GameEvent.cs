/// <summary>A few changes that widgets and managers follow without the event bus.</summary>
public static class GameEvent
{
    public static event Action<SystemLanguage> OnLocalizeChanged;
    /// <summary>The key of the currency.</summary>
    public static event Action<string> OnCurrencyChanged;
    public static event Action<int> OnTamerLevelChanged;
    public static event Action<int> OnStageLevelChanged;
    /// <summary>The key of the creature, and whether it is new to the collection.</summary>
    public static event Action<string, bool> OnCreatureCaptureSucceeded;
    /// <summary>The name of the popup.</summary>
    public static event Action<string> OnPopupClosed;
    public static event Action<string> OnPopupReleased;
    /// <summary>The guid of the new pet.</summary>
    public static event Action<string> OnPetChanged;
    /// <summary>The dead creature, and the one that dealt the blow.</summary>
    public static event Action<Creature, Creature> OnBattleCreatureDead;

    public static void LocalizeChange(SystemLanguage systemLanguage) => OnLocalizeChanged?.Invoke(systemLanguage);
    public static void CurrencyChange(string key) => OnCurrencyChanged?.Invoke(key);
    public static void TamerLevelChange(int level) => OnTamerLevelChanged?.Invoke(level);
    public static void StageLevelChange(int level) => OnStageLevelChanged?.Invoke(level);
    public static void CreatureCaptureSucceed(string creatureKey, bool isNew) => OnCreatureCaptureSucceeded?.Invoke(creatureKey, isNew);
    public static void PopupClose(string popupName) => OnPopupClosed?.Invoke(popupName);
    public static void PopupRelease(string popupName) => OnPopupReleased?.Invoke(popupName);
    public static void PetChange(string petGuid) => OnPetChanged?.Invoke(petGuid);
    public static void BattleCreatureDead(Creature target, Creature source) => OnBattleCreatureDead?.Invoke(target, source);
}
