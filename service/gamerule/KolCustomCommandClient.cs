/*
 * Runs game commands on the device first and passes them on to the server afterwards. InvokeAsync
 * wraps its input in contexts and queues them; Process takes them one by one, and Run simulates,
 * applies and sends each. A loop started by the constructor calls Process every frame for what is
 * still waiting. Callers go on once their last context has an outcome, and with CallAndWait only
 * when the server has answered too. The queue, the seed state and the offset are shared by all
 * commands, so their order counts.
 */
using Newtonsoft.Json;

namespace qo.Service.GameRule;

/// <summary>What is known about the seed that commands draw their random numbers from.</summary>
public enum SeedUsedTypes
{
    NotUsed = 0,
    /// <summary>Commands on the device have drawn from it.</summary>
    LocalUsing = 1,
    /// <summary>The server is drawing from it and will hand out the next.</summary>
    ServerUsing = 2,
}

/// <summary>Lets commands run on the device, one after the other, shows what they did and hands them on to be sent.</summary>
public class KolCustomCommandClient
{
    /// <summary>
    /// Null until OnInit was called; another call puts a new client in its place.
    /// </summary>
    public static KolCustomCommandClient Instance { get; private set; }

    readonly KolApiClient api = KolApiClient.Instance;
    readonly KolGameRuleService gameRuleService;
    readonly LinkedList<KolCustomCommandRequestContext> commandRequests = new();
    /// <summary>
    /// A plain flag, not a lock: it turns away a second pass that comes in while the first one
    /// awaits.
    /// </summary>
    bool _isProcessing;

    KolApiCallWorker worker => api.worker;

    /// <summary>
    /// Run sets LocalUsing once a command has drawn numbers. ServerUsing is set from outside, and
    /// while it lasts, commands that draw have to wait.
    /// </summary>
    public SeedUsedTypes usingSeed { get; set; }

    /// <summary>How many numbers were drawn from the seed.</summary>
    public int SeedOffset { get; set; }

    public static KolCustomCommandClient OnInit(KolGameRuleService gameRuleService) => Instance = new KolCustomCommandClient(gameRuleService);

    KolCustomCommandClient(KolGameRuleService gameRuleService)
    {
        this.gameRuleService = gameRuleService;
        // The loop runs up to its first await inside the constructor, before OnInit has set
        // Instance, so nothing up to there may rely on Instance.
        RunAsync().Forget();
    }

    /// <summary>
    /// A refused command also returns normally, without output and with a failed progress, so
    /// callers have to look at the progress.
    /// </summary>
    public async Task<KolCustomCommandCallProgress<T>> InvokeAsync<U, T>(KolCommandInputParam<U, T> inputParam, KolCustomCommandCallType callType, KolCommandType commandType)
        where U : KolUserGameData where T : KolCommandOutputParam
    {
        var context = new KolCustomCommandRequestContext(inputParam, callType, commandType);
        await RunOnDevice([context]);
        if (callType == KolCustomCommandCallType.CallAndWait) await Answered([context]);
        return new KolCustomCommandCallProgress<T>(context.Progress);
    }

    /// <summary>Commands that are sent together.</summary>
    public async Task<KolMultiCustomCommandCallProgress<T>> InvokeAsync<T>(List<KolCommandInputParam> inputParams, KolCustomCommandCallType callType, KolCommandType commandType)
        where T : KolCommandOutputParam
    {
        if (inputParams.Count == 0) throw new ArgumentException("There is no command.", nameof(inputParams));
        // Only the last command carries the caller's call type: three commands with CallAndWait
        // become CallLater, CallLater, CallAndWait.
        var contexts = inputParams.ConvertAll(input => new KolCustomCommandRequestContext(input, KolCustomCommandCallType.CallLater, commandType));
        contexts[^1].CallType = callType;
        await RunOnDevice(contexts);
        // Without the last one, nothing says that the others are to be sent.
        if (callType != KolCustomCommandCallType.CallLater && !contexts[^1].IsSent) worker.SendLast();
        if (callType == KolCustomCommandCallType.CallAndWait) await Answered(contexts);
        return new KolMultiCustomCommandCallProgress<T>(contexts);
    }

    async Task RunOnDevice(List<KolCustomCommandRequestContext> contexts)
    {
        if (api.HasEnded)
        {
            contexts.ForEach(Refuse);
            return;
        }
        foreach (var context in contexts) commandRequests.AddLast(context);
        // Tries at once instead of waiting for the next frame. If another pass is running, this
        // returns immediately, and the wait below covers it.
        await Process();
        // The queue keeps its order, so an outcome for the last context means that those before it
        // were handled too. Refuse sets an outcome as well, which is why a failure also ends this
        // wait.
        await Tasks.Until(() => contexts[^1].OutcomeData is not null);
    }

    static Task Answered(List<KolCustomCommandRequestContext> contexts) => Tasks.Until(() => contexts.TrueForAll(context => context.Progress.Progress.IsDone));

    /// <summary>False when nothing waited.</summary>
    public async Task<bool> FlushAsync()
    {
        if (worker.State != ApiCallWorkerState.WaitingForFlush) return false;
        var request = worker.CurrentRequestId;
        worker.Flush();
        // The flushed request is over when the worker has moved on to another id or has nothing
        // left to do.
        await Tasks.Until(() => worker.CurrentRequestId != request || worker.State == ApiCallWorkerState.Idle);
        return true;
    }

    async Task RunAsync()
    {
        while (!api.HasEnded)
        {
            await Tasks.NextFrame();
            await Process();
        }
        // Once the API has ended, this last pass refuses what is still queued, so that nobody
        // waits for it forever.
        await Process();
    }

    /// <summary>Runs what waits, and refuses it once the queue has ended. While another pass does, there is nothing to do.</summary>
    public async Task Process()
    {
        if (_isProcessing) return;
        _isProcessing = true;
        try
        {
            // While game data is being updated, commands stay in the queue. After the end that no
            // longer matters, since they are only refused.
            while ((api.HasEnded || !worker.IsGameRuleDataUpdateRunning) && commandRequests.First is { Value: var context })
            {
                // Taken out before it runs, so Run has to put a command back if it can't be
                // finished yet.
                commandRequests.RemoveFirst();
                if (api.HasEnded) Refuse(context);
                else if (!await Run(context)) break;
            }
        }
        finally
        {
            _isProcessing = false;
        }
    }

    /// <summary>Answers whether the next one may follow at once.</summary>
    async Task<bool> Run(KolCustomCommandRequestContext context)
    {
        try
        {
            // Written before the simulation gets the same object, so the text holds the input as
            // it was given.
            context.InputText = JsonConvert.SerializeObject(context.InputParam);
            // Starts behind the numbers already drawn, so that commands in a row don't draw the
            // same ones.
            var result = gameRuleService.Simulate(context.InputParam, true, SeedOffset, false);
            if (result.ResultType != KolCommandResultType.Success)
            {
                Log.E("SimulationFailed {0}", result.ResultType);
                Log.E("{0}: {1}", context.InputParam.GetType().Name, result.Refusal ?? result.Error?.Message);
                if (result.Error is not null) Log.EX(result.Error);
                Refuse(context);
                return false;
            }
            var drawn = result.UpdatedValues.GenerateCount;
            if (drawn > 0 && usingSeed == SeedUsedTypes.ServerUsing)
            {
                await Tasks.Until(() => usingSeed != SeedUsedTypes.ServerUsing || api.HasEnded);
                // Nothing was applied yet, so the result can be dropped. The command returns to
                // the front, ahead of later ones, and is simulated again with the seed state of
                // that moment.
                commandRequests.AddFirst(context);
                return true;
            }
            Apply(context, result);
            // With an offset of 5 and 3 numbers drawn, the next command starts at 8.
            if (drawn > 0) (usingSeed, SeedOffset) = (SeedUsedTypes.LocalUsing, SeedOffset + drawn);
            Send(context);
            return true;
        }
        catch (Exception error)
        {
            Log.E("{0}: {1}", context.InputParam.GetType().Name, error.Message);
            Log.EX(error);
            Refuse(context);
            return false;
        }
    }

    void Apply(KolCustomCommandRequestContext context, KolCommandResult result)
    {
        // Taken before the update below replaces the player's data, as both states are needed for
        // the comparison at the end.
        var before = gameRuleService.GetUserGameData();
        var after = result.UpdatedValues.UpdatedData;
        // Writing the blocks reads all of them.
        KolGameRuleEventSystem.Instance.SaveAccessMonitor(before, after);
        // Has to run before the cache is updated: it copies the blocks as they were into
        // SourceData and fills the OutcomeData that the cache then takes.
        gameRuleService.m_FilterDataBlock(result, context);
        context.SeedGenerateCount = result.UpdatedValues.GenerateCount;
        context.Progress.Output = result.OutputParam;
        gameRuleService.m_UpdateUserGameData(after);
        gameRuleService.m_UpdateGameDataToCacheDataBlock(context.OutcomeData);
        Tell(before, after);
    }

    /// <summary>A fault of whoever listens must not keep the command from the server.</summary>
    static void Tell(KolUserGameData before, KolUserGameData after)
    {
        try
        {
            KolGameRuleEventSystem.Instance.DataDiff(before, after);
        }
        catch (Exception error)
        {
            Log.EX(error);
        }
    }

    /// <summary>
    /// Joins the request that is being gathered if the type allows it; while one is flushed or
    /// under way the worker takes the command, otherwise the API starts a call.
    /// </summary>
    void Send(KolCustomCommandRequestContext context)
    {
        // Whoever listens may have ended it.
        if (api.HasEnded) Refuse(context);
        else if (worker.CanJoin(context.CommandType)) worker.AddCustomCommands(context);
        else if (worker.State is ApiCallWorkerState.FlushCalled or ApiCallWorkerState.WaitingForResponse) worker.InvokeCustomCommands(context);
        else api.InvokeCustomCommands(context);
    }

    /// <summary>
    /// Leaves the player's data alone. The empty outcome ends the wait in RunOnDevice, and Finish
    /// ends the one in Answered.
    /// </summary>
    static void Refuse(KolCustomCommandRequestContext context)
    {
        context.OutcomeData = new GameRuleDataUpdated();
        context.Progress.Output = null;
        context.Progress.Progress.Finish(success: false);
    }
}
