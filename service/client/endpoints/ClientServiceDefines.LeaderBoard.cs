/*
 * Registers the requests for three kinds of leaderboard, simple, league and swap, and one for the
 * nickname. Each is a POST that needs the token, and each has a path constant that
 * AddLeaderBoardEndpoints ties to its request type. A new request needs both, the constant and the
 * line that registers it.
 */
using KOL.LeaderBoard;

namespace qo;

public static partial class ClientServiceDefines
{
    const string LEADERBOARDPORT = "/leaderboard/";
    const string LEADERBOARDROUTE = LEADERBOARDPORT + "api/";

    /// <summary>
    /// Being constants, the paths are copied into every assembly that uses them; after a change
    /// those have to be built again too.
    /// </summary>
    public const string PATHLEADERBOARDADDSIMPLELEADERBOARDSCORE = LEADERBOARDROUTE + "addsimpleleaderboardscore/";
    public const string PATHLEADERBOARDGETSIMPLELEADERBOARD = LEADERBOARDROUTE + "getsimpleleaderboard/";
    public const string PATHLEADERBOARDSETSIMPLELEADERBOARDSUMMARY = LEADERBOARDROUTE + "setsimpleleaderboardsummary/";
    public const string PATHLEADERBOARDADDLEAGUELEADERBOARDSCORE = LEADERBOARDROUTE + "addleagueleaderboardscore/";
    public const string PATHLEADERBOARDGETLEAGUELEADERBOARD = LEADERBOARDROUTE + "getleagueleaderboard/";
    public const string PATHLEADERBOARDGETLEAGUELEADERBOARDSTATUS = LEADERBOARDROUTE + "getleagueleaderboardstatus/";
    public const string PATHLEADERBOARDSETLEAGUELEADERBOARDSUMMARY = LEADERBOARDROUTE + "setleagueleaderboardsummary/";
    /// <summary>
    /// The swap paths are written with a double p, unlike the names of their constants. The text is
    /// what goes out, so renaming a constant changes nothing for the server, while editing the text
    /// does.
    /// </summary>
    public const string PATHLEADERBOARDSETSWAPLEADERBOARDSCORE = LEADERBOARDROUTE + "setswappleaderboardscore/";
    public const string PATHLEADERBOARDGETSWAPLEADERBOARD = LEADERBOARDROUTE + "getswappleaderboard/";
    public const string PATHLEADERBOARDGETSWAPLEADERBOARDSTATUS = LEADERBOARDROUTE + "getswappleaderboardstatus/";
    public const string PATHLEADERBOARDSETSWAPLEADERBOARDSUMMARY = LEADERBOARDROUTE + "setswappleaderboardsummary/";
    public const string PATHLEADERBOARDSELECTSWAPLEADERBOARDREWARDTIME = LEADERBOARDROUTE + "selectswappleaderboardrewardtime/";
    public const string PATHLEADERBOARDSETNICKNAME = LEADERBOARDROUTE + "setnickname/";

    static void AddLeaderBoardEndpoints()
    {
        // Simple boards have no status request, unlike the league and swap boards below.
        Add<AddSimpleLeaderBoardScoreRequest>(PATHLEADERBOARDADDSIMPLELEADERBOARDSCORE, HttpMethod.Post, token: true);
        Add<GetSimpleLeaderBoardRequest>(PATHLEADERBOARDGETSIMPLELEADERBOARD, HttpMethod.Post, token: true);
        Add<SetSimpleLeaderBoardSummaryRequest>(PATHLEADERBOARDSETSIMPLELEADERBOARDSUMMARY, HttpMethod.Post, token: true);
        Add<AddLeagueLeaderBoardScoreRequest>(PATHLEADERBOARDADDLEAGUELEADERBOARDSCORE, HttpMethod.Post, token: true);
        Add<GetLeagueLeaderBoardRequest>(PATHLEADERBOARDGETLEAGUELEADERBOARD, HttpMethod.Post, token: true);
        Add<GetLeagueLeaderBoardStatusRequest>(PATHLEADERBOARDGETLEAGUELEADERBOARDSTATUS, HttpMethod.Post, token: true);
        Add<SetLeagueLeaderBoardSummaryRequest>(PATHLEADERBOARDSETLEAGUELEADERBOARDSUMMARY, HttpMethod.Post, token: true);
        // Swap boards set a score, where the other two kinds add one.
        Add<SetSwapLeaderBoardScoreRequest>(PATHLEADERBOARDSETSWAPLEADERBOARDSCORE, HttpMethod.Post, token: true);
        Add<GetSwapLeaderBoardRequest>(PATHLEADERBOARDGETSWAPLEADERBOARD, HttpMethod.Post, token: true);
        Add<GetSwapLeaderBoardStatusRequest>(PATHLEADERBOARDGETSWAPLEADERBOARDSTATUS, HttpMethod.Post, token: true);
        Add<SetSwapLeaderBoardSummaryRequest>(PATHLEADERBOARDSETSWAPLEADERBOARDSUMMARY, HttpMethod.Post, token: true);
        // Here the names differ: the request says Update, its path says select. Search for both
        // when tracing the call.
        Add<UpdateSwapLeaderBoardRewardTimeRequest>(PATHLEADERBOARDSELECTSWAPLEADERBOARDREWARDTIME, HttpMethod.Post, token: true);
        // Separate from ChangeNicknameRequest, which goes to the account paths. IsForAccount
        // answers false for this one, because its path starts with LEADERBOARDPORT.
        Add<SetNicknameRequest>(PATHLEADERBOARDSETNICKNAME, HttpMethod.Post, token: true);
    }
}
