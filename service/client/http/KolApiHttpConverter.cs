/*
 * Takes a record through a whole HTTP exchange. ConvertRequest or ConvertRequestAsync looks up
 * path and method, builds the headers and makes the body; CallAsync sends the result;
 * ConvertResponse reads the answer into a record. The encrypter and compressor are chosen from the
 * settings at construction and serve both directions, so a later change of the settings does not
 * reach a converter that already exists.
 */
using Newtonsoft.Json;
using qo.Service.GameRule;

namespace qo.Service;

/// <summary>Speaks HTTP. A body is written as JSON, locked, then packed; an answer goes the other way.</summary>
public sealed class KolApiHttpConverter : IKolServerConverter, IDisposable
{
    readonly IKolServiceSerializer _serializer = IKolServiceSerializer.GetSerializer();
    readonly IKolEncrypter _encrypter = IKolEncrypter.GetEncrypter();
    readonly IKolCompressor _compressor = IKolCompressor.GetCompressor();
    readonly HttpServerClient client = KolClient.Instance.GetSettings().IsOfflineTestMode ? new MockHttpServerClient() : new();

    public void Dispose() => client.Stop();

    public IKolServerRequest ConvertRequest(IKolBaseRequest r)
    {
        var request = WithoutBody(r);
        request.Data = MakeData(r);
        return request;
    }

    /// <summary>Makes the body on another thread: for a player who has much it takes longer than a frame.</summary>
    /// <param name="mayChange">The text is written at once, because somebody may change the record meanwhile.</param>
    internal async Task<IKolServerRequest> ConvertRequestAsync(IKolBaseRequest r, bool mayChange)
    {
        // Address, path and token are taken here, before the await, so a later sign-in does not
        // change this request.
        var request = WithoutBody(r);
        var text = mayChange ? _serializer.SerializeRequest(r) : null;
        // With the text already written, the worker only encrypts and packs. Otherwise it also
        // reads the record, which must then stay unchanged until the task ends.
        request.Data = await Task.Run(() => text is null ? MakeData(r) : Pack(text));
        return request;
    }

    /// <summary>
    /// A request type without a path throws here, before a body is made or anything is sent.
    /// </summary>
    HttpRequest WithoutBody(IKolBaseRequest r)
    {
        var type = r.GetType();
        return new HttpRequest
        {
            ServerAddr = HttpServerClient.ServerAddr,
            requestType = type,
            Path = ClientServiceDefines.GetPath(type),
            Method = ClientServiceDefines.GetMethod(type),
            Headers = CreateHeader(r),
        };
    }

    public byte[] MakeData(IKolBaseRequest r) => Pack(_serializer.SerializeRequest(r));

    byte[] Pack(string text) => _compressor.Compress(_encrypter.Encrypt(text));

    public Dictionary<string, string> CreateHeader(IKolBaseRequest r)
    {
        var settings = KolClient.Instance.GetSettings();
        var headers = new Dictionary<string, string>
        {
            ["Accept-Encoding"] = _compressor.ContentEncoding,
            ["accept"] = _encrypter.ContentType,
            ["Content-Encoding"] = _compressor.ContentEncoding,
            [Defines.GAMETITLE_KEY] = settings.GameTitle,
            [Defines.CREDENTIAL_KEY] = settings.CredentialId,
            ["Content-Type"] = _encrypter.ContentType,
        };
        // The account is asked only when a token is needed, so requests without one do not depend
        // on it.
        if (ClientServiceDefines.IsAuthorizationRequired(r.GetType()))
            headers[Defines.AUTHORIZATION_KEY] = Defines.SECURITYSCHEME_KEY_WITH_BLANK + KolClient.Instance.GetAccount().AccessToken;
        return headers;
    }

    /// <summary>
    /// The cast accepts only an HttpRequest, which is what both conversions here make.
    /// </summary>
    public async Task<IKolServerResponse> CallAsync(IKolServerRequest request) => await client.CallAsync((HttpRequest)request);

    /// <summary>Answers null when there is no record in it.</summary>
    public IKolBaseResponse ConvertResponse(IKolServerResponse r)
    {
        // Null fails this test too, so it is logged and answered like a response of a foreign
        // type.
        if (r is not HttpResponse response)
        {
            Log.E("[API(ProtocolConverter)] Response is null");
            return null;
        }
        if (response.Headers is null)
        {
            Log.E("[API(ProtocolConverter), {0}] Header is null", response.ResponseType);
            return null;
        }
        // Unpacking has to come before decrypting, because the sending side packs last.
        var text = _encrypter.Decrypt(response.Unpack(_compressor));
        // The time comes as a plain number.
        if (response.ResponseType == typeof(GetServerTimeResponse)) return new GetServerTimeResponse { ServerTime = long.Parse(text) };
        // Empty text gives null, while malformed JSON throws.
        return JsonConvert.DeserializeObject(text, response.ResponseType, IKolServiceSerializer.AnswerSettings) as IKolBaseResponse;
    }
}
