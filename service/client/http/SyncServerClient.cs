namespace qo.Service;

/// <summary>Tries a call until it succeeds or the game's policy gives up. The last response tells how it ended.</summary>
public abstract class SyncServerClient<PRQ, PRS> where PRQ : IKolServerRequest where PRS : class, IKolServerResponse
{
    const string Message = "temporaryError";

    protected ISyncServerClientConfig serverClientConfig;
    bool hasEnded;

    /// <summary>One try.</summary>
    public abstract Task<PRS> MakeCallAsync(PRQ request);

    /// <summary>The body of an answer, as it was locked.</summary>
    protected virtual byte[] BodyOf(PRS response) => response.Data;

    /// <summary>Tries nothing any more.</summary>
    public void Stop() => hasEnded = true;

    public void SetConfig(ISyncServerClientConfig config) => serverClientConfig = config;

    public async Task<PRS> CallAsync(PRQ request)
    {
        PRS response = null;
        for (var tries = 0; serverClientConfig.MaxRetryCount < 0 || tries < serverClientConfig.MaxRetryCount; tries++)
        {
            ThrowIfEnded();
            response = await MakeCallAsync(request);
            // What happened to it concerns nobody any more.
            ThrowIfEnded();
            var result = response.GetResultType();
            if (result == ServerCallResultType.Success)
            {
                response.ResponseType = request.responseType;
                response.TookSeveralTries = tries > 0;
                ClearLocalApi();
                return response;
            }
            if (result == ServerCallResultType.TemporaryError) NoteTemporaryError(true);
            if (result == ServerCallResultType.ServerError && (response.Refusal = ReadError(BodyOf(response))) is { } error) await ClassifyServerErrorResponse(error);
            if (result != ServerCallResultType.TemporaryError || !await serverClientConfig.OnTemporalFailureAsync(response.ResultCode, Message)) break;
        }
        if (response is null) throw new InvalidOperationException("The settings allow no try: maxRetryCount is 0.");
        NoteTemporaryError(false);
        await serverClientConfig.OnErrorAsync(response.ResultCode, Message);
        return response;
    }

    void ThrowIfEnded()
    {
        if (hasEnded) throw new OperationCanceledException("The queue has ended.");
    }

    static void NoteTemporaryError(bool occured)
    {
        if (KolOfflineSupportManager.Instance is { } offline) offline.TemporaryErrorOccured = occured;
    }

    public Task ClassifyServerErrorResponse(ServerErrorResponse serverErrorResponse) => serverErrorResponse.SubErrorCode switch
    {
        SubErrorCode.INVALID_NICKNAME or SubErrorCode.NICKNAME_NOT_SUITABLE or SubErrorCode.NICKNAME_ALREADY_USED => NickNameError(serverErrorResponse.SubErrorCode),
        _ => serverClientConfig.OnServerFailureAsync(serverErrorResponse.ErrorCode, serverErrorResponse.SubErrorCode, serverErrorResponse),
    };

    public Task NickNameError(SubErrorCode code) => code switch
    {
        SubErrorCode.INVALID_NICKNAME => serverClientConfig.NickNameErrorOccured(NickNameChangeErrorType.INVALID_NICKNAME),
        SubErrorCode.NICKNAME_NOT_SUITABLE => serverClientConfig.NickNameErrorOccured(NickNameChangeErrorType.NICKNAME_NOT_SUITABLE),
        SubErrorCode.NICKNAME_ALREADY_USED => serverClientConfig.NickNameErrorOccured(NickNameChangeErrorType.NICKNAME_ALREADY_USED),
        _ => Task.CompletedTask,
    };

    /// <summary>Null when it isn't from the server: machines on the way have pages of their own.</summary>
    static ServerErrorResponse ReadError(byte[] body)
    {
        try
        {
            var text = IKolEncrypter.GetEncrypter().Decrypt(body, KolClient.Instance.GetSettings().CredentialSecret);
            return new KolSerializer().DeserializeResponse<ServerErrorResponse>(text);
        }
        catch (Exception error)
        {
            Log.W("The error's text can't be read: {0}", error.Message);
            return null;
        }
    }

    /// <summary>Begins to keep what the server hasn't confirmed, where the game wants it.</summary>
    public void KeepLocalApi() => KolOfflineSupportManager.Instance?.KeepApis().Forget();

    public void ClearLocalApi() => KolOfflineSupportManager.Instance?.ClearApis();
}
