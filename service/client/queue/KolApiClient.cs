using System.Runtime.ExceptionServices;

namespace qo.Service;

/// <summary>The one queue through which all calls go.</summary>
public class KolApiClient
{
    public static KolApiClient Instance { get; private set; }

    readonly LinkedList<KolApiRequestContext> apiCallRequestsLinkedList = new();
    readonly Dictionary<Type, (Type ResponseType, bool IsGameRuleDataUpdated)> IsGameRuleDataUpdatedResponseDic = [];
    readonly CancellationTokenSource stopping = new();

    internal readonly KolApiCallWorker worker;

    /// <summary>A request whose answer brings game data waits in the queue.</summary>
    public bool IsGameRuleDataUpdate { get; set; }

    KolApiClient()
    {
        worker = new KolApiCallWorker(this, apiCallRequestsLinkedList);
        RunAsync().Forget();
    }

    /// <summary>Makes the queue. An earlier one ends, and with it what waits there: it belongs to the player of that time.</summary>
    public static KolApiClient OnInit()
    {
        Instance?.Stop();
        Instance = new KolApiClient();
        KolOfflineSupportManager.OnInit();
        return Instance;
    }

    internal bool HasEnded => stopping.IsCancellationRequested;

    public bool IsIdle() => worker.State == ApiCallWorkerState.Idle;

    /// <summary>Never fails because of the server: the progress tells how it went.</summary>
    public async Task<KolApiCallProgress> InvokeApiAsync(IKolBaseRequest request)
    {
        var progress = new KolApiCallProgress();
        if (HasEnded)
        {
            Log.E("This queue has ended: KolApiClient.Instance is the present one.");
            progress.Progress.Finish(success: false);
            return progress;
        }
        Enqueue(new KolApiRequestContext { GeneralApiRequest = new KolGeneralApiRequestContext { Progress = progress, GeneralRequest = request } });
        await Tasks.Until(() => progress.Progress.IsDone);
        if (progress.Progress.Error is { } error) ExceptionDispatchInfo.Throw(error);
        return progress;
    }

    /// <summary>Queues a command that has run on the device as a batch of its own.</summary>
    public void InvokeCustomCommands(KolCustomCommandRequestContext callItems)
    {
        var context = new KolApiRequestContext { CommandType = callItems.CommandType, CustomCommands = new KolMultiCustomCommandRequestContext(callItems) };
        callItems.IsSent = true;
        worker.lastCustomCommandRequestContext = context;
        // New game data must include what the player did before.
        for (var node = apiCallRequestsLinkedList.First; node is not null; node = node.Next)
        {
            if (!node.Value.IsGameRuleDataUpdatedResponse) continue;
            apiCallRequestsLinkedList.AddBefore(node, context);
            worker.Process();
            return;
        }
        Enqueue(context);
    }

    public bool CheckGameRuleDataUpdated() => IsGameRuleDataUpdate = apiCallRequestsLinkedList.Any(context => context.IsGameRuleDataUpdatedResponse);

    internal void Enqueue(KolApiRequestContext context)
    {
        if (context.GeneralApiRequest is { } general) (context.ResponseType, context.IsGameRuleDataUpdatedResponse) = FindResponseType(general.GeneralRequest.GetType());
        if (context.IsGameRuleDataUpdatedResponse) IsGameRuleDataUpdate = true;
        apiCallRequestsLinkedList.AddLast(context);
        worker.Process();
    }

    /// <summary>Requests name their response as the result of an interface.</summary>
    (Type, bool) FindResponseType(Type requestType)
    {
        if (IsGameRuleDataUpdatedResponseDic.TryGetValue(requestType, out var known)) return known;
        var result = requestType.GetInterfaces().FirstOrDefault(type => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IKolRequest<>));
        if (result is null) return default;
        var responseType = result.GenericTypeArguments[0].GenericTypeArguments[0];
        var bringsGameData = typeof(IKolGameRuleDataUpdatedResponse).IsAssignableFrom(responseType) || responseType == typeof(GetMyGameDataResponse);
        return IsGameRuleDataUpdatedResponseDic[requestType] = (responseType, bringsGameData);
    }

    async Task RunAsync()
    {
        while (true)
        {
            await (KolClient.Instance.IsUnitTestMode() ? Tasks.Seconds(0.04f, stopping.Token) : Tasks.NextFrame(stopping.Token));
            worker.Process();
        }
    }

    void Stop()
    {
        stopping.Cancel();
        worker.Stop();
    }
}
