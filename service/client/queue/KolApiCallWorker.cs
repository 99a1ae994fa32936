namespace qo.Service;

public enum ApiCallWorkerState
{
    Idle = 0,
    WaitingForFlush = 1,
    FlushCalled = 2,
    WaitingForResponse = 3,
}

/// <summary>Sends the queued requests, one at a time. Commands wait for more of their kind for a while and are sent together.</summary>
public partial class KolApiCallWorker
{
    readonly KolApiClient client;
    readonly LinkedList<KolApiRequestContext> apiLinkedList;
    readonly KolApiHttpConverter serverProtocolConverter = new KolApiHttpConverter();
    readonly KolServiceUserNotificationManager notiManager = new(KolClient.Instance.GetClientServiceConfig().KolServiceUserNotificationHandler);

    KolApiRequestContext currentRequestContext;
    Task<IKolServerResponse> currentTask;
    /// <summary>The notices of the last answer, which the next request sends back.</summary>
    string[] readNotices;
    bool isProcessing;

    public ApiCallWorkerState State { get; private set; }

    /// <summary>Game data is on its way: commands wait until it is in place.</summary>
    public bool IsGameRuleDataUpdateRunning
    {
        get => field || isFetching;
        set;
    }

    /// <summary>The request taken last, -1 before the first.</summary>
    public long CurrentRequestId => currentRequestContext?.RequestId ?? -1;

    internal KolApiCallWorker(KolApiClient client, LinkedList<KolApiRequestContext> queue) => (this.client, apiLinkedList) = (client, queue);

    /// <summary>Goes on as far as it can without waiting.</summary>
    public void Process()
    {
        // Who hears of an answer may queue the next request.
        if (isProcessing) return;
        isProcessing = true;
        try
        {
            while (Step()) { }
        }
        catch (Exception error)
        {
            Log.EX(error);
            GiveUp();
        }
        finally
        {
            isProcessing = false;
        }
    }

    /// <summary>Whatever goes wrong with one request, the next one gets its turn.</summary>
    void GiveUp()
    {
        if (State == ApiCallWorkerState.Idle) return;
        IsGameRuleDataUpdateRunning = false;
        currentRequestContext.Progress.Finish(success: false);
        State = ApiCallWorkerState.Idle;
    }

    /// <summary>Answers whether there is more to do at once.</summary>
    bool Step() => State switch
    {
        ApiCallWorkerState.Idle => TakeNext(),
        ApiCallWorkerState.WaitingForFlush => LeaveWaiting(),
        ApiCallWorkerState.FlushCalled => Send(),
        _ => TakeAnswer(),
    };

    bool TakeNext()
    {
        if (apiLinkedList.First is not { } first) return false;
        apiLinkedList.RemoveFirst();
        currentRequestContext = first.Value;
        BeginWaiting();
        State = ApiCallWorkerState.WaitingForFlush;
        return true;
    }

    bool LeaveWaiting()
    {
        if (IsWaitingForMore) return false;
        if (currentRequestContext.IsGameRuleDataUpdatedResponse) IsGameRuleDataUpdateRunning = true;
        State = ApiCallWorkerState.FlushCalled;
        return true;
    }

    bool Send()
    {
        currentTask = WriteAndCall();
        State = ApiCallWorkerState.WaitingForResponse;
        return false;
    }

    async Task<IKolServerResponse> WriteAndCall()
    {
        var context = currentRequestContext;
        IKolServerRequest converted;
        try
        {
            var request = context.GeneralApiRequest?.GeneralRequest ?? CreateCustomCommandRequest();
            if (readNotices is not null) request.BaseData = new KolServiceRequestBaseData { ReadNoticeIds = readNotices };
            // Callers may go on changing what they made. Commands on their way stay as they are.
            converted = await serverProtocolConverter.ConvertRequestAsync(request, mayChange: context.CustomCommands is null);
            readNotices = null;
        }
        catch (Exception error)
        {
            context.Progress.Error = error;
            throw;
        }
        converted.responseType = context.ResponseType;
        return await serverProtocolConverter.CallAsync(converted);
    }

    bool TakeAnswer()
    {
        if (!HasAnswer) return false;
        if (ReadAnswer(out var response)) Succeed(response);
        else Fail();
        return false;
    }

    /// <summary>Answers whether the call succeeded. The response is null when a good answer held no record.</summary>
    bool ReadAnswer(out IKolBaseResponse response)
    {
        response = null;
        try
        {
            var answer = currentTask.GetAwaiter().GetResult();
            currentRequestContext.Progress.Refusal = answer.Refusal;
            if (answer.GetResultType() != ServerCallResultType.Success) return false;
            response = serverProtocolConverter.ConvertResponse(answer);
            if (response is KolResponse record) record.TookSeveralTries = answer.TookSeveralTries;
            // What the server did at the first try, the answer to the second doesn't bring.
            isFetchMissing |= answer.TookSeveralTries && MayHaveMissedGameData;
            return TakeGameData(response);
        }
        catch (Exception error)
        {
            // Who sends commands rarely waits for the answer. Everybody else gets the error.
            if (currentRequestContext.CustomCommands is not null || currentRequestContext.Progress.Error is null) Log.EX(error);
            return false;
        }
    }

    void Succeed(IKolBaseResponse response)
    {
        if (currentRequestContext.GeneralApiRequest is { } general) general.Progress.Response = response;
        EndDataUpdate(success: true);
        TakeNotices(response?.Event?.Notices);
        currentRequestContext.Progress.Finish(success: true);
        State = ApiCallWorkerState.Idle;
        if (isFetchMissing) Fetch();
    }

    void Fail()
    {
        Log.E("Server call task failed or cancelled.");
        EndDataUpdate(success: false);
        currentRequestContext.Progress.Finish(success: false);
        State = ApiCallWorkerState.Idle;
        if (currentRequestContext.CustomCommands is not null) UndoCommands();
        else if (MayHaveMissedGameData) Fetch();
    }

    void EndDataUpdate(bool success)
    {
        EndFetch(success);
        client.CheckGameRuleDataUpdated();
        IsGameRuleDataUpdateRunning = false;
    }

    void TakeNotices(KolServiceUserNotice[] notices)
    {
        if (notices is null) return;
        notices = Array.FindAll(notices, notice => notice is not null);
        readNotices = Array.ConvertAll(notices, notice => notice.NoticeId);
        foreach (var notice in notices)
        {
            try
            {
                notiManager.Run(notice);
            }
            catch (Exception error)
            {
                Log.EX(error);
            }
        }
    }

    /// <summary>Nothing is sent any more, and everybody who waits hears that it failed.</summary>
    internal void Stop()
    {
        serverProtocolConverter.Dispose();
        if (State != ApiCallWorkerState.Idle) currentRequestContext.Progress.Finish(success: false);
        foreach (var context in apiLinkedList) context.Progress.Finish(success: false);
        apiLinkedList.Clear();
        State = ApiCallWorkerState.Idle;
    }
}
