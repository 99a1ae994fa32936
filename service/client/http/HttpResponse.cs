namespace qo;

public class HttpResponse : IKolServerResponse
{
    /// <summary>The status of the answer; 0 when none came.</summary>
    public int ResultCode { get; set; }
    public Type ResponseType { get; set; }
    public byte[] Data { get; set; }
    public bool TookSeveralTries { get; set; }
    public ServerErrorResponse Refusal { get; set; }
    public IKolServerRequest ServerRequest { get; set; }
    /// <summary>Found in any letter case. Null when no answer came.</summary>
    public Dictionary<string, List<string>> Headers { get; set; }

    /// <summary>The body as it was before it was packed, if it was.</summary>
    internal byte[] Unpack(IKolCompressor compressor)
    {
        if (Headers?.ContainsKey("Content-Encoding") != true) return Data;
        try
        {
            return compressor.DeCompress(Data);
        }
        catch (Exception)
        {
            Log.W("Content-Encoding, Compress Error");
            return Data;
        }
    }

    public ServerCallResultType GetResultType() => ResultCode switch
    {
        >= 200 and < 300 => ServerCallResultType.Success,
        500 or 404 when Data is { Length: > 0 } => ServerCallResultType.ServerError,
        408 or 503 or 504 => ServerCallResultType.TemporaryError,
        _ => ServerCallResultType.Error,
    };
}
