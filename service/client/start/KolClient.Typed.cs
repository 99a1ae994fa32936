/*
 * Holds the services of one game and makes them. OnInit builds them around one new KolAccount and
 * one KolApiClient, so that they share both. The static properties read them from Instance at each
 * use, and the virtual getters offer them through the KolClient interface to code that does not
 * know the game's types. Reset runs OnInit again and replaces them.
 */
using qo.Service;
using qo.Service.Auth;
using qo.Service.GameProvisioning;
using qo.Service.GameRule;
using qo.Service.LeaderBoard;
using qo.Service.MessageBox;
using qo.Service.Mock;
using qo.Service.Storage;
using qo.Service.Tournament;
using qo.Service.UserBattle;

namespace qo;

/// <summary>
/// The whole platform for one game. The game derives a class with a private constructor, and calls
/// <see cref="InitAsync"/> before anything else.
/// </summary>
/// <typeparam name="U">The game's data.</typeparam>
/// <typeparam name="TUp">The derived class itself.</typeparam>
public abstract partial class KolClient<U, TCommandServiceConfig, TClientServiceConfig, TUp> : KSingleton<TUp>, KolClient
    where U : KolUserGameData
    where TCommandServiceConfig : KolCommandServiceConfig, new()
    where TClientServiceConfig : KolClientServiceConfig, new()
    where TUp : KolClient<U, TCommandServiceConfig, TClientServiceConfig, TUp>
{
    KolAccount account;
    KolGameProvisioningService gameProvisioningService;
    KolAuthService authService;
    KolGameRuleService<U> gameRuleService;
    KolStorageService storageService;
    KolUserBattleService userBattleService;
    KolLeaderBoardService leaderBoardService;
    KolTournamentService tournamentService;
    KolMessageBoxService messageBoxService;
    /// <summary>
    /// Null unless OnInit ran in offline test mode.
    /// </summary>
    KolApiMock apiMock;
    TClientServiceConfig clientServiceConfig;
    KolApiClient apiClient;
    KolGatewayApiClient gatewayClient;
    /// <summary>
    /// OnInit does not touch it, so it outlives a Reset.
    /// </summary>
    bool UnitTestMode;

    /// <summary>
    /// Goes through GameRule, and so follows a Reset without being set anew.
    /// </summary>
    public static U UserGameData => GameRule.UserGameData;
    public static KGameServiceSetting Settings => KGameServiceSetting.Instance;
    /// <summary>
    /// Don't keep what these return across a Reset: a kept service goes on with the former account.
    /// </summary>
    public static KolGameProvisioningService GameProvisioning => Instance.gameProvisioningService;
    public static KolAuthService Auth => Instance.authService;
    public static KolGameRuleService<U> GameRule => Instance.gameRuleService;
    public static KolStorageService Storage => Instance.storageService;
    public static KolMessageBoxService MessageBox => Instance.messageBoxService;
    public static KolUserBattleService UserBattle => Instance.userBattleService;
    public static KolLeaderBoardService LeaderBoard => Instance.leaderBoardService;
    public static KolTournamentService Tournament => Instance.tournamentService;

    // The parts look for it while they are made.
    protected KolClient() => KolClient.SetInstance(this);

    /// <summary>Begins anew without a player. What waits in the queue is not sent any more.</summary>
    public static void Reset() => Instance.OnInit();

    /// <summary>
    /// The account and the API client come before the services, which take them in their
    /// constructors. Whatever is added here must be made anew on each run, or a Reset would carry
    /// the former player's state along.
    /// </summary>
    protected override void OnInit()
    {
        Log.L("Init KolClient...");
        var parser = new KolUserGameDataParserService();
        account = new KolAccount();
        clientServiceConfig = new TClientServiceConfig();
        apiClient = KolApiClient.OnInit();
        // It asks KolClient.Instance for the settings while it is made, so the constructor must
        // have set the instance by now.
        gatewayClient = KolGatewayApiClient.OnInit();
        gameProvisioningService = new KolGameProvisioningService(account, apiClient);
        authService = new KolAuthService(account, apiClient);
        // Shares its parser with the mock below, but each of the two gets a command service of its
        // own.
        gameRuleService = new KolGameRuleService<U>(account, apiClient, parser, CreateCommandService());
        storageService = new KolStorageService(account, apiClient);
        userBattleService = new KolUserBattleService(account, apiClient);
        leaderBoardService = new KolLeaderBoardService(account, apiClient);
        tournamentService = new KolTournamentService(account, apiClient);
        messageBoxService = new KolMessageBoxService(account, apiClient);
        if (Settings.IsOfflineTestMode) apiMock = new KolApiMock(parser, CreateCommandService(), new KolCommandServiceCallMock());
    }

    /// <summary>
    /// Each call makes a new configuration and a new builder, so two results have neither in
    /// common. The configuration must fill the builder before Build.
    /// </summary>
    public IKolCommandService CreateCommandService()
    {
        var builder = new KolCommandServiceBuilder();
        new TCommandServiceConfig().OnConfiguring(builder);
        return builder.Build();
    }

    /// <summary>
    /// Overriding one of these getters changes only what is asked through it. The static properties
    /// and the services themselves use the fields.
    /// </summary>
    public virtual KolAccount GetAccount() => account;
    public virtual KolGameProvisioningService GetGameProvisioningService() => gameProvisioningService;
    public virtual KolAuthService GetAuthService() => authService;
    /// <summary>
    /// Without the game's data type, which callers of the interface don't know; GameRule gives the
    /// typed one.
    /// </summary>
    public virtual KolGameRuleService GetGameRuleService() => gameRuleService;
    public virtual KolStorageService GetStorageService() => storageService;
    public virtual KolMessageBoxService GetMessageBoxService() => messageBoxService;
    public virtual KolUserBattleService GetUserBattleService() => userBattleService;
    public virtual KolLeaderBoardService GetLeaderBoardService() => leaderBoardService;
    public virtual KolTournamentService GetTournamentService() => tournamentService;
    /// <summary>
    /// Local saving takes its AutoSaveInterval from here, where zero or less means at the end of
    /// every frame.
    /// </summary>
    public virtual KGameServiceSetting GetSettings() => Settings;
    public virtual KolClientServiceConfig GetClientServiceConfig() => clientServiceConfig;
    public virtual KolApiMock GetMock() => apiMock;
    public virtual void SetUnitTestMode() => UnitTestMode = true;
    public virtual bool IsUnitTestMode() => UnitTestMode;
}
