/*
 * Registers the requests that run game commands, fetch the player's data, report play events and
 * ask for the time. All of them need the token, so they can only follow a login.
 */
using qo.Service.GameRule;

namespace qo;

public static partial class ClientServiceDefines
{
    const string GRPORT = "/gamerule/";
    const string GRROUTE = GRPORT + "api/";

    public const string PATHGRINVOKECUSTOMCUMMAND = GRROUTE + "invokecustomcommand/";
    public const string PATHGRINVOKECUSTOMCUMMANDS = GRROUTE + "invokecustomcommands/";
    public const string PATHGRINVOKESCHEDULEDCOMMANDS = GRROUTE + "invokescheduledcommands/";
    public const string PATHGRGETMYGAMEDATA = GRROUTE + "getmygamedata/";
    public const string PATHGRAPPLYDATAEVENT = GRROUTE + "applyplaydataevent/";
    public const string PATHGRGETTIME = GRROUTE + "gettime/";

    static void AddGameRuleEndpoints()
    {
        Add<InvokeCustomCommandRequest>(PATHGRINVOKECUSTOMCUMMAND, HttpMethod.Post, token: true);
        Add<InvokeCustomCommandsRequest>(PATHGRINVOKECUSTOMCUMMANDS, HttpMethod.Post, token: true);
        Add<InvokeScheduledCommandsRequest>(PATHGRINVOKESCHEDULEDCOMMANDS, HttpMethod.Post, token: true);
        Add<GetMyGameDataRequest>(PATHGRGETMYGAMEDATA, HttpMethod.Post, token: true);
        Add<ApplyPlayDataEventRequest>(PATHGRAPPLYDATAEVENT, HttpMethod.Post, token: true);
        // Needs the token although it only reads the clock. Login may ask for the time while it
        // waits for a token to become valid, and does so only after TakeAccount has stored that
        // token.
        Add<GetServerTimeRequest>(PATHGRGETTIME, HttpMethod.Get, token: true);
    }
}
