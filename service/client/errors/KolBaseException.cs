/// <summary>The platform's own errors, for games that handle them in one place. The client itself reports failures as results.</summary>
public abstract class KolBaseException : Exception
{
    /// <summary>
    /// Stays 0 unless a constructor that takes a code, or the caller, sets it.
    /// </summary>
    public int ErrorCode { get; set; }

    protected KolBaseException() { }
    protected KolBaseException(string message) : base(message) { }
    protected KolBaseException(string message, int errorCode) : base(message) => ErrorCode = errorCode;
    protected KolBaseException(string message, Exception inner) : base(message, inner) { }
    /// <summary>
    /// Takes over the message of e and keeps e as InnerException; e must not be null, because its
    /// message is read first.
    /// </summary>
    protected KolBaseException(Exception e) : base(e.Message, e) { }
    protected KolBaseException(Exception e, int errorCode) : this(e) => ErrorCode = errorCode;
}

/// <summary>
/// KolBaseErrorHandler has no handler of its own for this type and gives a null result.
/// </summary>
public class KolAuthenticationException : KolBaseException
{
    public KolAuthenticationException() { }
    public KolAuthenticationException(string message) : base(message) { }
    public KolAuthenticationException(string message, Exception inner) : base(message, inner) { }
    public KolAuthenticationException(Exception e) : base(e) { }
}

/// <summary>
/// KolBaseErrorHandler looks for an HttpRequestException in InnerException, so the cause has to be
/// passed in if the error is to be explained; with a message alone it ends as ErrorHandleType.None.
/// </summary>
public class KolNetworkExeception : KolBaseException
{
    public KolNetworkExeception() { }
    public KolNetworkExeception(string message) : base(message) { }
    public KolNetworkExeception(string message, Exception inner) : base(message, inner) { }
    public KolNetworkExeception(Exception e) : base(e) { }
}

/// <summary>
/// KolBaseErrorHandler picks its text by ErrorCode: 404, for instance, becomes "Api Not Found".
/// </summary>
public class KolInternalExeception : KolBaseException
{
    public KolInternalExeception() { }
    public KolInternalExeception(string message, int errorCode) : base(message, errorCode) { }
    public KolInternalExeception(string message) : base(message) { }
    public KolInternalExeception(string message, Exception inner) : base(message, inner) { }
    public KolInternalExeception(Exception e) : base(e) { }
}

public class KolServerErrorException : KolBaseException
{
    /// <summary>
    /// Set only by the constructor that takes a response, and null after the others. That
    /// constructor leaves the inherited ErrorCode at 0; the server's code is in here.
    /// </summary>
    public ServerErrorResponse ServerErrorResponse { get; }

    public KolServerErrorException() { }
    public KolServerErrorException(string message) : base(message) { }
    public KolServerErrorException(string message, Exception inner) : base(message, inner) { }
    public KolServerErrorException(Exception e) : base(e) { }
    public KolServerErrorException(ServerErrorResponse serverErrorResponse) => ServerErrorResponse = serverErrorResponse;
}
