using qo;

/// <summary>What happens when a call fails.</summary>
public interface ISyncServerClientConfig
{
    /// <summary>Tries of one call; a negative number means no limit.</summary>
    int MaxRetryCount { get; }
    int ClientTimeoutSec { get; }
    /// <summary>The server refused, for any reason but a nickname.</summary>
    Task OnServerFailureAsync(ErrorCode errorCode, SubErrorCode subErrorCode, ServerErrorResponse serverErrorResponse);
    /// <summary>Answers whether to try again.</summary>
    Task<bool> OnTemporalFailureAsync(int httpStatusCode, string errorMessage);
    /// <summary>Once for each call that ends without success.</summary>
    Task OnErrorAsync(int httpStatusCode, string errorMessage);
    Task NickNameErrorOccured(NickNameChangeErrorType nickNameChangeErrorType);
}

public enum NickNameChangeErrorType
{
    INVALID_NICKNAME = 0,
    NICKNAME_NOT_SUITABLE = 1,
    NICKNAME_ALREADY_USED = 2,
}

/// <summary>The base of policies that go by the settings.</summary>
public abstract class HttpServerClientConfig : ISyncServerClientConfig
{
    public virtual int MaxRetryCount => KolClient.Instance.GetSettings().MaxRetryCount;
    public virtual int ClientTimeoutSec => KolClient.Instance.GetSettings().ClientTimeoutSec;
    public abstract Task OnServerFailureAsync(ErrorCode errorCode, SubErrorCode subErrorCode, ServerErrorResponse serverErrorResponse);
    public abstract Task<bool> OnTemporalFailureAsync(int httpStatusCode, string errorMessage);
    public abstract Task OnErrorAsync(int httpStatusCode, string errorMessage);
    public abstract Task NickNameErrorOccured(NickNameChangeErrorType nickNameChangeErrorType);
}

/// <summary>Tries again as soon as there is a network. A game in which players choose nicknames needs a policy of its own.</summary>
public class DefaultHttpClientConfig : HttpServerClientConfig
{
    public override Task OnServerFailureAsync(ErrorCode errorCode, SubErrorCode subErrorCode, ServerErrorResponse serverErrorResponse) => Tasks.NextFrame();

    public override async Task<bool> OnTemporalFailureAsync(int httpStatusCode, string errorMessage)
    {
        await Tasks.NextFrame();
        await Tasks.Until(() => Device.HasNetwork);
        return true;
    }

    public override async Task OnErrorAsync(int httpStatusCode, string errorMessage)
    {
        await Tasks.NextFrame();
        qo.Log.E("Http error. message=" + errorMessage);
    }

    public override Task NickNameErrorOccured(NickNameChangeErrorType nickNameChangeErrorType) => throw new NotImplementedException();
}

/// <summary>A start for a game's own: writes all errors into the log.</summary>
public class MygameHttpClientConfig : HttpServerClientConfig
{
    public override int MaxRetryCount => 3;
    public override int ClientTimeoutSec => 30;

    public override Task OnServerFailureAsync(ErrorCode errorCode, SubErrorCode subErrorCode, ServerErrorResponse serverErrorResponse)
    {
        qo.Log.E("[Api(ServerError)] Error Code : {0}, Sub Error Code : {1}", errorCode, subErrorCode);
        return Tasks.NextFrame();
    }

    public override async Task<bool> OnTemporalFailureAsync(int httpStatusCode, string errorMessage)
    {
        await Tasks.NextFrame();
        return true;
    }

    public override async Task OnErrorAsync(int httpStatusCode, string errorMessage)
    {
        await Tasks.NextFrame();
        qo.Log.E("Http error. message=" + errorMessage);
    }

    public override async Task NickNameErrorOccured(NickNameChangeErrorType nickNameChangeErrorType)
    {
        await Tasks.NextFrame();
        qo.Log.E("NickName error. message={0}", nickNameChangeErrorType);
    }
}
