/*
 * Serves the game rules of a player for one type of game data. Commands that are to count go to
 * one command client, where the call type says whether to wait and the command type tells custom
 * from scheduled ones. Simulate goes past the client: it hands data built from the cached blocks
 * to the command service, and a command that throws there still gives a result.
 */
namespace qo.Service.GameRule;

/// <typeparam name="U">The game's data.</typeparam>
public partial class KolGameRuleService<U> : KolGameRuleService where U : KolUserGameData
{
    readonly IKolCommandService _commandService;
    readonly KolUserGameDataParserService _parser;
    readonly KolCustomCommandClient _client;
    readonly KolGameRuleEventSystem _gameRuleEventSystem = KolGameRuleEventSystem.OnInit();

    /// <summary>Null until it was fetched.</summary>
    public U UserGameData { get; private set; }

    /// <summary>How far each schedule is.</summary>
    public Dictionary<string, ScheduleDataInfo> ScheduleDataInfos { get; private set; } = [];

    public KolGameRuleService(KolAccount account, KolApiClient api, KolUserGameDataParserService parser, IKolCommandService commandService) : base(account, api)
    {
        (_parser, _commandService) = (parser, commandService);
        // Comes last because the client is handed this service, which has its parser and command
        // service by then.
        _client = KolCustomCommandClient.OnInit(this);
    }

    public override string GetServiceName() => "GameRule";

    public override KolUserGameData GetUserGameData() => UserGameData;

    public override bool IsIdle() => Api.IsIdle();

    public override Task<KolCustomCommandCallProgress<T>> InvokeCustomCommandAsync<U1, T>(KolCommandInputParam<U1, T> inputParam) =>
        _client.InvokeAsync(inputParam, KolCustomCommandCallType.CallAndWait, KolCommandType.CustomCommandRequest);

    /// <summary>
    /// CallLater leaves the command waiting until it goes along with later ones or FlushAsync sends
    /// it.
    /// </summary>
    public override Task<KolCustomCommandCallProgress<T>> SubmitCustomCommandAsync<U1, T>(KolCommandInputParam<U1, T> inputParam, bool callServer) =>
        _client.InvokeAsync(inputParam, callServer ? KolCustomCommandCallType.CallAndDontWait : KolCustomCommandCallType.CallLater, KolCommandType.CustomCommandRequest);

    public override Task<KolCustomCommandCallProgress<T>> InvokeScheduledCommandAsync<U1, T>(KolScheduledCommandInputParam<U1, T> inputParam) =>
        _client.InvokeAsync(inputParam, KolCustomCommandCallType.CallAndWait, KolCommandType.ScheduledCommandRequest);

    public override Task<KolMultiCustomCommandCallProgress<T>> InvokeScheduledCommandsAsync<T>(List<KolCommandInputParam> inputParams) =>
        _client.InvokeAsync<T>(inputParams, KolCustomCommandCallType.CallAndWait, KolCommandType.ScheduledCommandRequest);

    public override Task FlushAsync() => _client.FlushAsync();

    public override KolCommandResult Simulate(KolCommandInputParam inputParam, bool serverCall, int offset, bool forceSimulation)
    {
        // Built for each call, so the command works on this object and not on UserGameData. It
        // stands before the try, so an exception from building it reaches the caller.
        var data = FromBlocks(cachedDataBlockDic, static _ => false);
        try
        {
            return _commandService.InvokeCommand(data, inputParam, serverCall ? Account.seed : 0, cachedHashDic, null, offset, forceSimulation);
        }
        catch (Exception error)
        {
            // Callers see RuntimeError with no condition results instead of the exception, so they
            // have to look at ResultType.
            Log.E("[API(GameRule)]" + error.Message);
            return new KolCommandResult { ResultType = KolCommandResultType.RuntimeError, ConditionCheckResult = [] };
        }
    }
}
