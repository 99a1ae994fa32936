/*
 * Holds everything one HTTP call needs, filled by KolApiHttpConverter and then handed to
 * HttpServerClient, which sends it.
 */
namespace qo;

public class HttpRequest : IKolServerRequest
{
    public string ServerAddr;
    /// <summary>Follows the address directly.</summary>
    public string Path;
    public string QueryString;
    public string Body;
    /// <summary>What a POST sends.</summary>
    public byte[] Data;
    public HttpMethod Method;
    public Dictionary<string, string> Headers;

    public Type requestType { get; set; }
    public Type responseType { get; set; }
}
