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

/// <summary>Where every part of the platform finds the others.</summary>
public interface KolClient
{
    static KolClient Instance { get; set; }

    static void SetInstance(KolClient ins) => Instance = ins;

    KolAccount GetAccount();
    KolGameProvisioningService GetGameProvisioningService();
    KolAuthService GetAuthService();
    KolGameRuleService GetGameRuleService();
    KolStorageService GetStorageService();
    KolMessageBoxService GetMessageBoxService();
    KolUserBattleService GetUserBattleService();
    KolLeaderBoardService GetLeaderBoardService();
    KolTournamentService GetTournamentService();
    KGameServiceSetting GetSettings();
    KolClientServiceConfig GetClientServiceConfig();
    /// <summary>Null unless the settings ask for the offline test.</summary>
    KolApiMock GetMock();
    /// <summary>The queue looks after its requests at a fixed pace from now on.</summary>
    void SetUnitTestMode();
    bool IsUnitTestMode();
}
