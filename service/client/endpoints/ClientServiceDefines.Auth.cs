/*
 * Registers the account requests, each with its path, its HTTP method and whether it needs the
 * token. AddAuthEndpoints enters them by request type, and IsForAccount looks a type up in
 * EndpointDict and judges it by the start of its path. A request registered below AUTHPORT
 * therefore counts as one for the account without further work.
 */
using KOL.Auth;

namespace qo;

public static partial class ClientServiceDefines
{
    const string AUTHPORT = "/auth/";
    const string AUTHROUTE = AUTHPORT + "api/";

    public const string PATHAUTHLOGIN = AUTHROUTE + "login/";
    public const string PATHAUTHLOGOUT = AUTHROUTE + "logout/";
    public const string PATHAUTHLINK = AUTHROUTE + "link/";
    public const string PATHAUTHDISJOIN = AUTHROUTE + "disjoinaccount/";
    public const string PATHAUTHUNDODISJOIN = AUTHROUTE + "undodisjoinaccount/";
    public const string PATHAUTHCHANGENICKNAME = AUTHROUTE + "changenickname/";
    public const string PATHAUTHSELECTPROFILE = AUTHROUTE + "selectprofile/";
    public const string PATHAUTHCREATEPROFILE = AUTHROUTE + "createprofile/";
    public const string PATHAUTHGETPROFILELIST = AUTHROUTE + "getprofilelist/";

    /// <summary>
    /// Answers false for a type that was never registered. The closing slash of AUTHPORT matters: a
    /// path such as "/authors/" doesn't match.
    /// </summary>
    internal static bool IsForAccount(Type requestType) => EndpointDict.TryGetValue(requestType, out var endpoint) && endpoint.Path.StartsWith(AUTHPORT, StringComparison.Ordinal);

    static void AddAuthEndpoints()
    {
        // The only one here without a token, since the answer to it is what brings the token.
        Add<LoginRequest>(PATHAUTHLOGIN, HttpMethod.Post, token: false);
        Add<LogoutRequest>(PATHAUTHLOGOUT, HttpMethod.Post, token: true);
        Add<LinkRequest>(PATHAUTHLINK, HttpMethod.Post, token: true);
        Add<DisjoinAccountRequest>(PATHAUTHDISJOIN, HttpMethod.Post, token: true);
        Add<UndoDisjoinAccountRequest>(PATHAUTHUNDODISJOIN, HttpMethod.Post, token: true);
        Add<ChangeNicknameRequest>(PATHAUTHCHANGENICKNAME, HttpMethod.Post, token: true);
        Add<SelectProfileRequest>(PATHAUTHSELECTPROFILE, HttpMethod.Post, token: true);
        Add<CreateProfileRequest>(PATHAUTHCREATEPROFILE, HttpMethod.Post, token: true);
        Add<GetProfileListRequest>(PATHAUTHGETPROFILELIST, HttpMethod.Post, token: true);
    }
}
