using System.Net;

namespace qo;

public interface IKolHttpClient
{
    int TimeoutSec { get; set; }
    HttpRequestMessage MakeGetAsync(string serviceUrl, Dictionary<string, string> queryParam = null);
    HttpRequestMessage MakePostAsync(string serviceUrl, byte[] body);
    Task<HttpResponse> SendRequestAsync(HttpRequest request);
}

/// <summary>Sends one request. When no answer comes, the response says so; nothing is raised.</summary>
public class KolHttpClient : IKolHttpClient
{
    // What is sent and received is taken as it stands: the body may be packed and locked by the platform's own rules.
    static readonly HttpClient http = new(new SocketsHttpHandler
    {
        AutomaticDecompression = DecompressionMethods.None,
        AllowAutoRedirect = false,
        UseCookies = false,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    })
    { Timeout = Timeout.InfiniteTimeSpan };

    public int TimeoutSec { get; set; } = 5;

    public HttpRequestMessage MakeGetAsync(string serviceUrl, Dictionary<string, string> queryParam = null)
    {
        var query = string.Join('&', (queryParam ?? []).Select(pair => $"{Uri.EscapeDataString(pair.Key)}={Uri.EscapeDataString(pair.Value)}"));
        if (query.Length > 0) serviceUrl += (serviceUrl.Contains('?') ? "&" : "?") + query;
        return new HttpRequestMessage(HttpMethod.Get, serviceUrl);
    }

    public HttpRequestMessage MakePostAsync(string serviceUrl, byte[] body) => new(HttpMethod.Post, serviceUrl) { Content = new ByteArrayContent(body) };

    public Task<HttpResponse> SendRequestAsync(HttpRequest request)
    {
        var url = request.ServerAddr + request.Path;
        return SendRequest(request.Method == HttpMethod.Post ? MakePostAsync(url, request.Data) : MakeGetAsync(url), request.Headers);
    }

    public async Task<HttpResponse> SendRequest(HttpRequestMessage request, Dictionary<string, string> headers)
    {
        foreach (var (name, value) in headers ?? []) SetHeader(request, name, value);
        using var timeout = CancellationTokenSource.CreateLinkedTokenSource(Tasks.Quitting);
        timeout.CancelAfter(TimeSpan.FromSeconds(TimeoutSec));
        try
        {
            using var answer = await http.SendAsync(request, timeout.Token);
            return new HttpResponse
            {
                ResultCode = (int)answer.StatusCode,
                Data = await answer.Content.ReadAsByteArrayAsync(timeout.Token),
                Headers = answer.Headers.Concat(answer.Content.Headers).ToDictionary(header => header.Key, header => header.Value.ToList(), StringComparer.OrdinalIgnoreCase),
            };
        }
        catch (HttpRequestException error)
        {
            Log.E("No answer: {0}", error.GetBaseException().Message);
            return new HttpResponse { ResultCode = (int)(error.StatusCode ?? 0) };
        }
        catch (OperationCanceledException) when (!Tasks.Quitting.IsCancellationRequested)
        {
            Log.E("No answer within {0} seconds.", TimeoutSec);
            return new HttpResponse();
        }
    }

    /// <summary>Headers of the body need one to belong to, also where nothing is sent.</summary>
    static void SetHeader(HttpRequestMessage request, string name, string value)
    {
        if (request.Headers.TryAddWithoutValidation(name, value)) return;
        request.Content ??= new ByteArrayContent([]);
        request.Content.Headers.TryAddWithoutValidation(name, value);
    }
}
