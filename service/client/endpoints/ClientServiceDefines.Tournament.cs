/*
 * Adds the tournament calls for scores, rank board and season result to the endpoint table, each
 * as a POST that carries the token of the player.
 */
using KOL.Tournament;

namespace qo;

public static partial class ClientServiceDefines
{
    const string TOURNAMENTPORT = "/tournament/";
    const string TOURNAMENTROUTE = TOURNAMENTPORT + "api/";

    /// <summary>
    /// Constants are compiled into the code that uses them, so another assembly sees a changed path
    /// only after it is rebuilt.
    /// </summary>
    public const string PATHTOURNAMENTINCREASEMYSCORE = TOURNAMENTROUTE + "increasemyscore/";
    public const string PATHTOURNAMENTGETRANKBOARD = TOURNAMENTROUTE + "getrankboard/";
    public const string PATHTOURNAMENTGETSEASONFINISHRESULT = TOURNAMENTROUTE + "getseasonfinishresult/";
    public const string PATHTOURNAMENTGETMYSCORE = TOURNAMENTROUTE + "getmyscore/";

    static void AddTournamentEndpoints()
    {
        Add<IncreaseMyScoreRequest>(PATHTOURNAMENTINCREASEMYSCORE, HttpMethod.Post, token: true);
        Add<GetRankBoardRequest>(PATHTOURNAMENTGETRANKBOARD, HttpMethod.Post, token: true);
        Add<GetSeasonFinishResultRequest>(PATHTOURNAMENTGETSEASONFINISHRESULT, HttpMethod.Post, token: true);
        Add<GetMyScoreRequest>(PATHTOURNAMENTGETMYSCORE, HttpMethod.Post, token: true);
    }
}
