using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>The body of a call that the server refused.</summary>
[DataContract]
public class ServerErrorResponse : IKolBaseResponse
{
    /// <summary>Never travels.</summary>
    public KolServiceUserEvent Event { get; set; }
    [DataMember(Order = 1)] public ErrorCode ErrorCode { get; set; }
    [DataMember(Order = 2)] public SubErrorCode SubErrorCode { get; set; }
    [DataMember(Order = 3)] public string Title { get; set; }
    [DataMember(Order = 4)] public string Detail { get; set; }
    [DataMember(Order = 5)] public string GenerateErrorCode { get; set; }
    /// <summary>Finds the call in the server's logs.</summary>
    [DataMember(Order = 6)] public string TracdId { get; set; }
    [DataMember(Order = 7)] public Dictionary<string, string> Data { get; set; }

    public string ErrorCodeName => $"{ErrorCode}/{SubErrorCode}";
}
