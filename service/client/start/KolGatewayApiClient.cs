using System.Text;
using Newtonsoft.Json;

namespace qo.Service;

/// <summary>Asks the gateway, which speaks plain JSON.</summary>
public class KolGatewayApiClient
{
    public static KolGatewayApiClient Instance { get; private set; }

    readonly HttpServerClient httpServerClient = KolClient.Instance.GetSettings().IsOfflineTestMode ? new MockHttpServerClient() : new();

    public static KolGatewayApiClient OnInit() => Instance = new KolGatewayApiClient();

    /// <summary>Null when it can't be reached.</summary>
    public async Task<GateWayInfo> GetGatewayAsync()
    {
        var settings = KolClient.Instance.GetSettings();
        var response = await httpServerClient.CallAsync(new HttpRequest
        {
            ServerAddr = settings.LocalServer ? settings.LocalGatewayAddress : settings.GatewayServerAddress,
            Method = HttpMethod.Get,
        });
        if (response.GetResultType() == ServerCallResultType.Success) return JsonConvert.DeserializeObject<GateWayInfo>(Encoding.UTF8.GetString(response.Data));
        Log.E("Gateway Error : {0}", response.ResultCode);
        return null;
    }
}
