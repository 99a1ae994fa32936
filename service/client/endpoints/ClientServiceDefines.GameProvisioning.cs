/*
 * Registers the requests for the title's settings and content, each under its own path. None of
 * them asks for a token, so they don't depend on a login. The path for all data holds the game
 * title and is therefore put together at run time, when the class is initialized; the others are
 * constants. KGameServiceSetting.Instance has to be set before that, as a null there makes the
 * initialization fail and leaves the class unusable.
 */
using KOL.GameProvisioning;

namespace qo;

public static partial class ClientServiceDefines
{
    const string GPPORT = "/gameprovisioning/";
    /// <summary>
    /// With a title of "abc", the path for all data becomes "/gameprovisioning/api/getalldata/abc".
    /// </summary>
    const string GPROUTE = GPPORT + "api/";

    /// <summary>Names the title as it was when the first request was sent.</summary>
    public static readonly string PATHGPALLDATA = string.Format(GPROUTE + "getalldata/{0}", KGameServiceSetting.Instance.GameTitle);
    public const string PATHGPTIMECHANGER = GPROUTE + "timechanger/";
    public const string PATHGPGAMEACCOUNTCONFIGDATA = GPROUTE + "getdatarequest_gameaccountconfigdata/";
    public const string PATHGPGAMECHANNELCONFIGDATA = GPROUTE + "getdatarequest_gamechannelconfigdata/";
    public const string PATHGPGAMETITLEDATA = GPROUTE + "getdata_gametitledata/";
    public const string PATHGPGAMECHANNELDATA = GPROUTE + "getdatarequestwithchannel_gamechanneldata/";
    public const string PATHGPGAMECHANNELDATALIST = GPROUTE + "getdatalist_gamechanneldata/";
    public const string PATHGPTOURNAMENTCONTENT = GPROUTE + "getcontent_tournamentcontent/";
    public const string PATHGPUSERBATTLECONTENT = GPROUTE + "getcontent_userbattlecontent/";
    public const string PATHGPCONTENTBASE = GPROUTE + "getcontent_contentbase/";

    static void AddGameProvisioningEndpoints()
    {
        // The only GET here: the title is already in the path.
        Add<GetAllDataRequest>(PATHGPALLDATA, HttpMethod.Get, token: false);
        Add<TimeChangerRequest>(PATHGPTIMECHANGER, HttpMethod.Post, token: false);
        // Endpoints are looked up by the exact type, and GetDataRequest of one data type is
        // another type than GetDataRequest of the next. A new data type needs its own line and
        // path, or it won't be found.
        Add<GetDataRequest<GameAccountConfigData>>(PATHGPGAMEACCOUNTCONFIGDATA, HttpMethod.Post, token: false);
        Add<GetDataRequest<GameChannelConfigData>>(PATHGPGAMECHANNELCONFIGDATA, HttpMethod.Post, token: false);
        Add<GetDataRequest<GameTitleData>>(PATHGPGAMETITLEDATA, HttpMethod.Post, token: false);
        Add<GetDataRequestWithChannel<GameChannelData>>(PATHGPGAMECHANNELDATA, HttpMethod.Post, token: false);
        Add<GetDataListRequest<GameChannelData>>(PATHGPGAMECHANNELDATALIST, HttpMethod.Post, token: false);
        Add<GetContentRequest<TournamentContent>>(PATHGPTOURNAMENTCONTENT, HttpMethod.Post, token: false);
        Add<GetContentRequest<UserBattleContent>>(PATHGPUSERBATTLECONTENT, HttpMethod.Post, token: false);
        Add<GetContentRequest<ContentBase>>(PATHGPCONTENTBASE, HttpMethod.Post, token: false);
    }
}
