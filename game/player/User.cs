/// <summary>All that the game remembers of a player. There is no file yet: it lasts as long as the game runs.</summary>
public class User
{
    public UserAccount UserAccount { get; } = new();
    public UserCurrency UserCurrency { get; } = new();
    public UserStage UserStage { get; } = new();
    public UserShop UserShop { get; } = new();
    public UserCreature UserCreature { get; } = new();
    public UserCreatureIndex UserCreatureIndex { get; } = new();
    public UserTutorial UserTutorial { get; } = new();
    public UserQuest UserQuest { get; } = new();
    public UserGlobalStat UserGlobalStat { get; } = new();
    public UserOfflineReward UserOfflineReward { get; } = new();
    public UserMail UserMail { get; } = new();
    public UserArtifact UserArtifact { get; } = new();
    public UserIdleReward UserIdleReward { get; } = new();
    public UserProgressReward UserProgressReward { get; } = new();
    public UserGacha UserGacha { get; } = new();
    public UserMarket UserMarket { get; } = new();
    public UserBoost UserBoost { get; } = new();

    public static UserAccount Account => DataManager.UserData.UserAccount;
    public static UserCurrency Currency => DataManager.UserData.UserCurrency;
    public static UserStage Stage => DataManager.UserData.UserStage;
    public static UserShop Shop => DataManager.UserData.UserShop;
    public static UserCreature Creature => DataManager.UserData.UserCreature;
    public static UserCreatureIndex CreatureIndex => DataManager.UserData.UserCreatureIndex;
    public static UserTutorial Tutorial => DataManager.UserData.UserTutorial;
    public static UserQuest Quest => DataManager.UserData.UserQuest;
    public static UserGlobalStat GlobalStat => DataManager.UserData.UserGlobalStat;
    public static UserOfflineReward OfflineReward => DataManager.UserData.UserOfflineReward;
    public static UserMail Mail => DataManager.UserData.UserMail;
    public static UserArtifact Artifact => DataManager.UserData.UserArtifact;
    public static UserIdleReward IdleReward => DataManager.UserData.UserIdleReward;
    public static UserProgressReward ProgressReward => DataManager.UserData.UserProgressReward;
    public static UserGacha Gacha => DataManager.UserData.UserGacha;
    public static UserMarket Market => DataManager.UserData.UserMarket;
    public static UserBoost Boost => DataManager.UserData.UserBoost;

    /// <summary>In the order in which they start.</summary>
    public IReadOnlyList<BaseUser> Components =>
    [
        UserShop, UserCreature, UserCreatureIndex, UserTutorial, UserQuest, UserGlobalStat, UserOfflineReward, UserMail,
        UserArtifact, UserIdleReward, UserProgressReward, UserGacha, UserMarket, UserBoost,
    ];

    /// <summary>Keeps everything as it is now.</summary>
    public static void Save() { }

    public void StartDay()
    {
        UserAccount.StartDay();
        foreach (var component in Components) (component as IDay)?.StartDay();
    }

    public void StartWeek()
    {
        foreach (var component in Components) (component as IWeek)?.StartWeek();
    }

    public void StartMonth()
    {
        foreach (var component in Components) (component as IMonth)?.StartMonth();
    }
}
