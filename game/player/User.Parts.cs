// The parts of the current save, by short names: User.Account, User.Currency, ... There are none before the save is open.
public sealed partial class User
{
    /// <summary>
    /// The target is looked up anew at each call and is the player's own save, whichever User the
    /// caller holds; for a save read from elsewhere use its instance property, as PvPManager does
    /// with user.UserAccount. These short names must stay without a setter: the reflection in
    /// User.cs finds static properties too, and only CanWrite keeps them out of its list of parts.
    /// With a setter, a part would be listed twice.
    /// </summary>
    public static UserAccount Account => DataManager.UserData.UserAccount;
    public static UserCurrency Currency => DataManager.UserData.UserCurrency;
    public static UserStage Stage => DataManager.UserData.UserStage;
    public static UserShop Shop => DataManager.UserData.UserShop;
    public static UserCreature Creature => DataManager.UserData.UserCreature;
    public static UserCreatureIndex CreatureIndex => DataManager.UserData.UserCreatureIndex;
    public static UserTutorial Tutorial => DataManager.UserData.UserTutorial;
    public static UserUnlock Unlock => DataManager.UserData.UserUnlock;
    public static UserQuest Quest => DataManager.UserData.UserQuest;
    /// <summary>
    /// Already tied to its save, because the setter of UserFormation passes the value through
    /// Of(this).
    /// </summary>
    public static UserFormation Formation => DataManager.UserData.UserFormation;
    public static UserGlobalStat GlobalStat => DataManager.UserData.UserGlobalStat;
    public static UserOfflineReward OfflineReward => DataManager.UserData.UserOfflineReward;
    public static UserMail Mail => DataManager.UserData.UserMail;
    public static UserDungeon Dungeon => DataManager.UserData.UserDungeon;
    public static UserArtifact Artifact => DataManager.UserData.UserArtifact;
    public static UserField Field => DataManager.UserData.UserField;
    public static UserIdleReward IdleReward => DataManager.UserData.UserIdleReward;
    public static UserProgressReward ProgressReward => DataManager.UserData.UserProgressReward;
    public static UserGacha Gacha => DataManager.UserData.UserGacha;
    public static UserMarket Market => DataManager.UserData.UserMarket;
    public static UserBoost Boost => DataManager.UserData.UserBoost;
    public static UserGameMode GameMode => DataManager.UserData.UserGameMode;
}
