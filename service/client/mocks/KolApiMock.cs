using qo.Service.GameRule;

namespace qo.Service.Mock;

public interface IApiMock;

public class KolGatewayMock;
public class KolAuthMock;
public class KolGameProvisioningMock;
public class KolGameRuleMock;
public class KolStorageMock;
public class KolTournamentMock;
public class KolUserBattleMock;
public class KolLeaderBoardMock;
public class KolMessageBoxMock;
public class KolCommandServiceCallMock;

/// <summary>A place for a game's own stand-ins, there while the settings ask for the offline test.</summary>
public class KolApiMock
{
    public KolGatewayMock gateway;
    public KolAuthMock auth;
    public KolGameProvisioningMock provisioning;
    public KolGameRuleMock gameRule;
    public KolStorageMock storage;
    public KolTournamentMock tournament;
    public KolUserBattleMock userBattle;
    public KolLeaderBoardMock leaderBoard;
    public KolMessageBoxMock messageBox;
    public IKolServiceSerializer serviceSerializer;
    public IKolEncrypter encrypter;
    public IKolCompressor compressor;
    public bool enableMockDelay;
    public float mockResponseDelay;

    /// <summary>Takes what stand-ins may need to run commands.</summary>
    public KolApiMock(IKolUserGameDataParserService parser, IKolCommandService commandService, KolCommandServiceCallMock serviceCalls) { }
}
