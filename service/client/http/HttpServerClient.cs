namespace qo.Service;

/// <summary>Calls over HTTP.</summary>
public class HttpServerClient : SyncServerClient<HttpRequest, HttpResponse>
{
    /// <summary>Where all requests go. The start learns it from the gateway; on desktops the game sets it itself.</summary>
    public static string ServerAddr
    {
        get;
        // Paths begin with one.
        set => field = value?.TrimEnd('/');
    }

    public string ServerAddress => ServerAddr;

    protected IKolHttpClient kolHttpClient;

    public HttpServerClient()
    {
        kolHttpClient = new KolHttpClient { TimeoutSec = KolClient.Instance.GetSettings().ClientTimeoutSec };
        SetConfig(KolClient.Instance.GetClientServiceConfig().SyncServerClientConfig);
    }

    public override Task<HttpResponse> MakeCallAsync(HttpRequest request) => kolHttpClient.SendRequestAsync(request);

    protected override byte[] BodyOf(HttpResponse response) => response.Unpack(IKolCompressor.GetCompressor());
}
