/*
 * Adds the calls around a battle between users, from finding opponents to reading the history, to
 * the endpoint table, each as a POST with the token.
 */
using KOL.UserBattle;

namespace qo;

public static partial class ClientServiceDefines
{
    const string USERBATTLEPORT = "/userbattle/";
    const string USERBATTLEROUTE = USERBATTLEPORT + "api/";

    public const string PATHUSERBATTLEGETOPPONENTS = USERBATTLEROUTE + "getopponents/";
    public const string PATHUSERBATTLEDOBATTLESTART = USERBATTLEROUTE + "dobattlestart/";
    public const string PATHUSERBATTLEDOBATTLEFINISH = USERBATTLEROUTE + "dobattlefinish/";
    public const string PATHUSERBATTLEGETBATTLEHISTORY = USERBATTLEROUTE + "getbattlehistory/";

    /// <summary>
    /// A request type left out here makes GetPath and GetMethod throw NotImplementedException,
    /// while IsAuthorizationRequired still answers true.
    /// </summary>
    static void AddUserBattleEndpoints()
    {
        Add<GetOpponentsRequest>(PATHUSERBATTLEGETOPPONENTS, HttpMethod.Post, token: true);
        Add<DoBattleStartRequest>(PATHUSERBATTLEDOBATTLESTART, HttpMethod.Post, token: true);
        Add<DoBattleFinishRequest>(PATHUSERBATTLEDOBATTLEFINISH, HttpMethod.Post, token: true);
        Add<GetBattleHistoryRequest>(PATHUSERBATTLEGETBATTLEHISTORY, HttpMethod.Post, token: true);
    }
}
