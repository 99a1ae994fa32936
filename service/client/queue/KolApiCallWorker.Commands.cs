using Newtonsoft.Json;
using qo.Service.GameRule;

namespace qo.Service;

public partial class KolApiCallWorker
{
    /// <summary>However many commands follow each other, none waits longer.</summary>
    const float LongestWait = 30;

    readonly float flushDelay = KolClient.Instance.GetSettings().AutoFlushSec;
    /// <summary>After a loss, until all data has been fetched.</summary>
    bool isFetching;
    /// <summary>All data is to be fetched with the next good answer: it says that the server can be reached.</summary>
    bool isFetchMissing;
    double takenAt;
    double flushAt;

    /// <summary>The last batch that isn't sent yet: later commands may join it.</summary>
    internal KolApiRequestContext lastCustomCommandRequestContext;

    /// <summary>The queued requests, and the commands of the last batch.</summary>
    internal (int Requests, int Commands) CountWaiting() => (apiLinkedList.Count, lastCustomCommandRequestContext?.CustomCommands.InputParamList.Count ?? 0);

    internal IEnumerable<KolApiRequestContext> Unconfirmed() => State == ApiCallWorkerState.Idle || HasAnswer ? apiLinkedList : apiLinkedList.Prepend(currentRequestContext);

    bool HasAnswer => State == ApiCallWorkerState.WaitingForResponse && currentTask.IsCompleted;

    /// <summary>Queues what an earlier run kept. Later commands join the last batch, but not what may have been on its way already.</summary>
    internal void Append(List<KolApiRequestContext> kept)
    {
        foreach (var context in kept)
        {
            if (context != kept[0] && context.CommandType == KolCommandType.CustomCommandRequest) lastCustomCommandRequestContext = context;
            client.Enqueue(context);
        }
    }

    /// <summary>The kind of commands that wait for more of their kind.</summary>
    internal bool CanJoin(KolCommandType commandType) =>
        State == ApiCallWorkerState.WaitingForFlush && currentRequestContext.CommandType == commandType && currentRequestContext == lastCustomCommandRequestContext;

    /// <summary>Commands that wait for more must not hold others up.</summary>
    bool IsWaitingForMore => MayWait(currentRequestContext) && Time.Now < flushAt && apiLinkedList.All(MayWait);

    static bool MayWait(KolApiRequestContext context) => context.CustomCommands is { CallType: KolCustomCommandCallType.CallLater };

    void BeginWaiting()
    {
        takenAt = Time.Now;
        flushAt = takenAt + flushDelay;
    }

    /// <summary>Sends what waits for more.</summary>
    public void Flush()
    {
        if (State != ApiCallWorkerState.WaitingForFlush) return;
        State = ApiCallWorkerState.FlushCalled;
        Process();
    }

    /// <summary>The last batch doesn't wait for more.</summary>
    internal void SendLast()
    {
        if (lastCustomCommandRequestContext is { } last) last.CustomCommands.CallType = KolCustomCommandCallType.CallAndDontWait;
        Process();
    }

    /// <summary>Joins the batch that waits for more.</summary>
    public void AddCustomCommands(KolCustomCommandRequestContext command)
    {
        if (State != ApiCallWorkerState.WaitingForFlush) throw new InvalidOperationException("new CustomCommands can be added only on WaitingForFlush state.");
        Join(currentRequestContext, command);
        flushAt = Math.Min(Time.Now + flushDelay, takenAt + LongestWait);
    }

    /// <summary>For commands that come while a request is on its way.</summary>
    public void InvokeCustomCommands(KolCustomCommandRequestContext command)
    {
        if (State is not (ApiCallWorkerState.FlushCalled or ApiCallWorkerState.WaitingForResponse))
            throw new InvalidOperationException("InvokeCustomCommands[KolApiCallWorker] can be added only on FlushCalled, WaitingForResponse state.");
        if (lastCustomCommandRequestContext?.CommandType == command.CommandType) Join(lastCustomCommandRequestContext, command);
        else client.InvokeCustomCommands(command);
    }

    /// <summary>Where the data couldn't be fetched, what was confirmed has to do.</summary>
    void EndFetch(bool success)
    {
        if (!IsFetch(currentRequestContext)) return;
        isFetchMissing = !success && (isFetching || isFetchMissing);
        if (!isFetching) return;
        isFetching = false;
        if (!success) KolClient.Instance.GetGameRuleService().m_RollBackDataBlock();
    }

    static bool IsFetch(KolApiRequestContext context) => context.GeneralApiRequest?.GeneralRequest is GetMyGameDataRequest;

    /// <summary>The server may have done what it was asked for all the same. Before the game has begun with its data there is none to miss.</summary>
    bool MayHaveMissedGameData => currentRequestContext.IsGameRuleDataUpdatedResponse && !IsFetch(currentRequestContext)
        && KolClient.Instance.GetGameRuleService().GetUserGameData() is not null;

    /// <summary>All data, behind the commands that still wait.</summary>
    void Fetch()
    {
        if (isFetching) return;
        isFetching = true;
        KolClient.Instance.GetGameRuleService().GetMyGameData().Forget();
    }

    static void Join(KolApiRequestContext batch, KolCustomCommandRequestContext command)
    {
        batch.CustomCommands.Merge(command);
        command.IsSent = true;
    }

    IKolBaseRequest CreateCustomCommandRequest()
    {
        var context = currentRequestContext;
        var batch = context.CustomCommands;
        if (context == lastCustomCommandRequestContext) lastCustomCommandRequestContext = null;
        if (batch.SeedOffset > 0) KolCustomCommandClient.Instance.usingSeed = SeedUsedTypes.ServerUsing;
        InvokeCustomCommandsReqItem[] items = [.. batch.InputParamList.Select((input, place) => new InvokeCustomCommandsReqItem
        {
            CommandType = input.GetType().Name,
            InputParam = batch.InputTexts.GetValueOrDefault(place) ?? JsonConvert.SerializeObject(input),
        })];
        if (context.CommandType == KolCommandType.ScheduledCommandRequest)
        {
            context.ResponseType = typeof(InvokeScheduledCommandsResponse);
            return new InvokeScheduledCommandsRequest { CommandRequests = items, SourceData = batch.SourceData, OutcomeData = batch.OutcomeData };
        }
        if (items is [var single])
        {
            context.ResponseType = typeof(InvokeCustomCommandResponse);
            return new InvokeCustomCommandRequest { CommandType = single.CommandType, InputParam = single.InputParam, SourceData = batch.SourceData, OutcomeData = batch.OutcomeData };
        }
        context.ResponseType = typeof(InvokeCustomCommandsResponse);
        return new InvokeCustomCommandsRequest { CommandRequests = items, SourceData = batch.SourceData, OutcomeData = batch.OutcomeData };
    }

    /// <summary>Puts the game data of an answer in place before anybody sees the answer. False when there is no record where one must be.</summary>
    bool TakeGameData(IKolBaseResponse response)
    {
        if (response is null) return currentRequestContext is { CustomCommands: null, IsGameRuleDataUpdatedResponse: false };
        var service = KolClient.Instance.GetGameRuleService();
        if (currentRequestContext.CustomCommands is { } batch)
        {
            service.m_UpdateGameDataToBackupCacheDataBlock(batch.OutcomeData);
            KolOfflineSupportManager.Instance.KeepDataBlock();
        }
        if (response is GetMyGameDataResponse all) service.m_TakeMyGameData(all);
        if ((response as IKolGameRuleDataUpdatedResponse)?.GameRuleDataUpdated is { Count: > 0 } updates)
        {
            // A hundred letters at once: all that the player has is put together anew each time.
            var update = GameRuleDataUpdated.Join(updates);
            // First, because it refuses what can't be read.
            service.m_UpdateUserGameDataByDataBlock(update);
            service.m_UpdateGameDataToBackupCacheDataBlock(update);
            KolOfflineSupportManager.Instance.KeepDataBlock();
        }
        if (response is IKolNewSeedResponse seed) TakeSeed(seed.NewSeed);
        return true;
    }

    void TakeSeed(long seed)
    {
        // Some answers could tell one and don't.
        if (seed != 0) KolClient.Instance.GetAccount().seed = seed;
        FreeSeed();
    }

    /// <summary>From now on, numbers are drawn behind those of the commands that still wait.</summary>
    void FreeSeed()
    {
        if (KolCustomCommandClient.Instance is not { } commands) return;
        commands.SeedOffset = apiLinkedList.Sum(context => context.CustomCommands?.SeedOffset ?? 0);
        commands.usingSeed = commands.SeedOffset > 0 ? SeedUsedTypes.LocalUsing : SeedUsedTypes.NotUsed;
    }

    /// <summary>What the server didn't confirm is gone. Nobody knows whether it heard of it.</summary>
    void UndoCommands()
    {
        FreeSeed();
        KolClient.Instance.GetGameRuleService().m_RollBackDataBlock();
        Fetch();
    }
}
