/*
 * Turns a caught exception into a decision about trying again. AnalyzeExceptionForRetry picks a
 * handler by the type of the exception. The handler reduces the error to an ErrorHandleType and a
 * list of texts and passes both to ErrorHandle, which the game implements and whose answer goes
 * back to the caller. The retry count is handed through untouched, so a limit on tries is up to
 * ErrorHandle.
 */
using System.Net.Sockets;

namespace qo;

public enum ErrorHandleType
{
    Notice = 0,
    Retry = 1,
    Restart = 2,
    Quit = 3,
    Develop = 4,
    None = 5,
}

/// <summary>
/// IsRetry is false unless set, so an answer that holds only a message means no retry.
/// </summary>
public class KolErrorHandleRetryResponse
{
    public bool IsRetry { get; set; }
    public string RetryMessage { get; set; }
}

public interface IKolErrorHandler
{
    Task<KolErrorHandleRetryResponse> AnalyzeExceptionForRetry(Exception e, Type requestType, int retryCount);
    Task<KolErrorHandleRetryResponse> ErrorHandle(ErrorHandleType errorType, Type requestType, int retryCount, List<string> errorCodes);
}

/// <summary>Sorts the platform's errors by what a game can do about them. The game says what the player sees.</summary>
public abstract class KolBaseErrorHandler : IKolErrorHandler
{
    /// <summary>
    /// The specific types must come before KolBaseException, which takes the platform errors left
    /// over and gives a null result that callers have to expect. A foreign exception gets a message
    /// with IsRetry false.
    /// </summary>
    public virtual Task<KolErrorHandleRetryResponse> AnalyzeExceptionForRetry(Exception e, Type requestType, int retryCount) => e switch
    {
        KolServerErrorException error => ServerErrorExceptionHandler(error, requestType, retryCount),
        KolNetworkExeception error => NetworkExceptionHandler(error, requestType, retryCount),
        KolInternalExeception error => InternalExceptionHandler(error, requestType, retryCount),
        KolBaseException => Task.FromResult<KolErrorHandleRetryResponse>(null),
        _ => Task.FromResult(new KolErrorHandleRetryResponse { RetryMessage = "[Platform] ApiController Code Error" }),
    };

    public abstract Task<KolErrorHandleRetryResponse> ErrorHandle(ErrorHandleType errorType, Type requestType, int retryCount, List<string> errorCodes);

    public abstract Task DefaultPopup(List<string> errorCodes);

    public virtual Task<KolErrorHandleRetryResponse> ServerErrorExceptionHandler(KolServerErrorException e, Type requestType, int retryCount)
    {
        var error = e.ServerErrorResponse;
        // A code that is not listed throws from the call itself, not through the task, since the
        // method is not async.
        var type = error.ErrorCode switch
        {
            ErrorCode.NOT_SET or ErrorCode.BAD_REQUEST or ErrorCode.NOT_FOUND or ErrorCode.COMMAND_FAIL => ErrorHandleType.Develop,
            ErrorCode.INVALID_AUTH or ErrorCode.CONFLICT => ErrorHandleType.Restart,
            ErrorCode.FORBIDDEN => ErrorHandleType.Notice,
            ErrorCode.CACHE_ERROR or ErrorCode.DB_ERROR => ErrorHandleType.Retry,
            _ => throw new ArgumentOutOfRangeException(nameof(e), error.ErrorCode, "No way to handle it is known."),
        };
        return ErrorHandle(type, requestType, retryCount, [error.ErrorCode.ToString(), error.SubErrorCode.ToString(), error.Detail]);
    }

    public virtual Task<KolErrorHandleRetryResponse> NetworkExceptionHandler(KolNetworkExeception e, Type requestType, int retryCount)
    {
        // Only an inner HttpRequestException can be explained; without one the type is None. A
        // timeout ends as Retry with the texts "Network Error" and "TimeOutError".
        var (type, texts) = e.InnerException is HttpRequestException failure
            ? Explain(failure, e.Message)
            : (ErrorHandleType.None, ["UnKnownNetworkError", e.Message]);
        return ErrorHandle(type, requestType, retryCount, ["Network Error", .. texts]);
    }

    public virtual Task<KolErrorHandleRetryResponse> InternalExceptionHandler(KolInternalExeception e, Type requestType, int retryCount)
    {
        // 600 gives Develop with "Login Error"; a code not listed, such as the default 0, gives
        // None with the general text.
        var text = e.ErrorCode switch
        {
            401 => "AccessToken Error",
            404 => "Api Not Found",
            600 => "Login Error",
            601 => "Auth Error",
            _ => null,
        };
        return ErrorHandle(text is null ? ErrorHandleType.None : ErrorHandleType.Develop, requestType, retryCount, [text ?? "[Platform] Not Implemented Internal Error"]);
    }

    static (ErrorHandleType Type, string[] Texts) Explain(HttpRequestException failure, string message)
    {
        // The message is searched first, so "time" in any letter case decides for a retry,
        // whatever the inner exception is.
        if (failure.Message.Contains("time", StringComparison.OrdinalIgnoreCase)) return (ErrorHandleType.Retry, ["TimeOutError"]);
        if (failure.InnerException is not { } inner) return (ErrorHandleType.Retry, ["ServerConnectionError"]);
        // Lets through SocketException itself and its base classes, such as Win32Exception; for a
        // base class the cast below gives null, which has its own arm. Another inner exception,
        // such as an IOException, ends as None.
        if (!inner.GetType().IsAssignableFrom(typeof(SocketException))) return (ErrorHandleType.None, ["UnKnownNetworkError", failure.Message]);
        return (ErrorHandleType.Develop, (inner as SocketException)?.SocketErrorCode switch
        {
            SocketError.ConnectionRefused => ["SocketConnectionError"],
            SocketError.HostNotFound => ["ServerAddressError"],
            null => ["UnExpectedSocketError", message],
            _ => ["UnExpectedSocketError", message, inner.Message],
        });
    }
}
