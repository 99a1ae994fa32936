namespace qo;

/// <summary>A request in the form in which it travels.</summary>
public interface IKolServerRequest
{
    Type requestType { get; set; }
    /// <summary>The record that the answer is read into.</summary>
    Type responseType { get; set; }
}

public interface IKolServerResponse
{
    int ResultCode { get; set; }
    Type ResponseType { get; set; }
    byte[] Data { get; set; }
    bool TookSeveralTries { get; set; }
    /// <summary>Why the server refused, when it said so.</summary>
    ServerErrorResponse Refusal { get; set; }
    ServerCallResultType GetResultType();
}

public enum ServerCallResultType
{
    Success = 0,
    /// <summary>The body says why.</summary>
    ServerError = 1,
    /// <summary>It may work a little later.</summary>
    TemporaryError = 2,
    Error = 3,
}
