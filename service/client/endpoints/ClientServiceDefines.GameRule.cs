using qo.Service.GameRule;

namespace qo;

public static partial class ClientServiceDefines
{
    const string GRPORT = "/gamerule/";
    const string GRROUTE = GRPORT + "api/";

    public const string PATHGRGETTIME = GRROUTE + "gettime/";

    static void AddGameRuleEndpoints()
    {
        Add<GetServerTimeRequest>(PATHGRGETTIME, HttpMethod.Get, token: true);
    }
}
