using System.Text;
using Newtonsoft.Json;

namespace qo.Service;

/// <summary>Asks the gateway, which speaks plain JSON.</summary>
public class KolGatewayApiClient
{
    public static KolGatewayApiClient Instance { get; private set; }

    readonly HttpServerClient httpServerClient = KolClient.Instance.GetSettings().IsOfflineTestMode ? new MockHttpServerClient() : new();

    public static KolGatewayApiClient OnInit() => Instance = new KolGatewayApiClient();

    /// <summary>Null when it can't be reached, or something else answers.</summary>
    public async Task<GateWayInfo> GetGatewayAsync()
    {
        var settings = KolClient.Instance.GetSettings();
        var response = await httpServerClient.CallAsync(new HttpRequest
        {
            ServerAddr = settings.LocalServer ? settings.LocalGatewayAddress : settings.GatewayServerAddress,
            Method = HttpMethod.Get,
        });
        if (response.GetResultType() == ServerCallResultType.Success) return Read(response.Data);
        Log.E("Gateway Error : {0}", response.ResultCode);
        return null;
    }

    /// <summary>Networks that want a sign-in first answer with a page of their own.</summary>
    static GateWayInfo Read(byte[] answer)
    {
        try
        {
            return JsonConvert.DeserializeObject<GateWayInfo>(Encoding.UTF8.GetString(answer), IKolServiceSerializer.AnswerSettings);
        }
        catch (JsonException error)
        {
            Log.E("The gateway's answer can't be read: {0}", error.Message);
            return null;
        }
    }
}
