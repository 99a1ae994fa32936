using KOL.Base;
using KOL.Base.Test;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using qo.Service.GameRule;
using Sample;

namespace Tests;

/// <summary>Runs the same commands on its own data, and refuses what came out otherwise on the device.</summary>
public sealed partial class StandInServer
{
    readonly IKolCommandService engine = SampleCommandConfig.Build();
    readonly KolUserGameDataParserService parser = new();

    public GameRuleData Blocks { get; private set; }
    public long Seed { get; private set; } = 42;
    /// <summary>How often the device came to something else.</summary>
    public int Refused { get; private set; }
    public ScheduleDataInfo Daily { get; } = new() { ScheduleId = "daily", LastSeasonIdx = 0, LastUpdatedAt = FirstDay };

    void AnswerGameRule()
    {
        Blocks = parser.ToGameRuleDataFullVersion(KolUserGameData.CreateEmpty<SampleData>());
        Run([new BeginGame { ProfileName = "Mira" }]);
        Answer("/gamerule/api/gettime/", _ => DateTimeOffset.UtcNow.ToUnixTimeSeconds().ToString());
        Answer("/gamerule/api/getmygamedata/", _ => new GetMyGameDataResponse
        {
            MyGameData = Blocks,
            NewSeed = Seed,
            ScheduleDatas = [Daily, new ScheduleDataInfo { ScheduleId = "later" }],
        });
        Answer("/gamerule/api/invokecustomcommand/", call => Confirm(call, [call.Json], outputs => new InvokeCustomCommandResponse { OutputParam = outputs[0].OutputParam, NewSeed = Seed }));
        Answer("/gamerule/api/invokecustomcommands/", call => Confirm(call, call.Json["CommandRequests"], outputs => new InvokeCustomCommandsResponse { CommandResponses = outputs, NewSeed = Seed }));
        Answer("/gamerule/api/invokescheduledcommands/", call => Confirm(call, call.Json["CommandRequests"], outputs => new InvokeScheduledCommandsResponse { CommandResponses = outputs, NewSeed = Seed }));
    }

    /// <summary>Lets the server change the player's data by itself, as rewards do.</summary>
    public GameRuleDataUpdated Run(params KolCommandInputParam[] commands) => Run(commands, out _);

    object Confirm(Received call, IEnumerable<JToken> requests, Func<InvokeCustomCommandsResItem[], object> answer)
    {
        var (blocks, seed) = (Blocks, Seed);
        Blocks = JsonConvert.DeserializeObject<GameRuleData>(JsonConvert.SerializeObject(Blocks));
        KolCommandInputParam[] commands = [.. requests.Select(request => (KolCommandInputParam)JsonConvert.DeserializeObject((string)request["InputParam"], engine.CustomCommandTypes[(string)request["CommandType"]]))];
        var outcome = Run(commands, out var outputs);
        if (outcome is not null && Text(outcome) == Text(call.Json["OutcomeData"].ToObject<GameRuleDataUpdated>()))
        {
            foreach (var scheduled in commands.OfType<IKolScheduledCommandInputParam>()) Daily.LastSeasonIdx = scheduled.CurrentSeasonIdx;
            return answer(outputs);
        }
        (Blocks, Seed) = (blocks, seed);
        Refused++;
        return new ServerErrorResponse { ErrorCode = ErrorCode.COMMAND_FAIL, SubErrorCode = SubErrorCode.HASH_MISMATCH };
    }

    GameRuleDataUpdated Run(KolCommandInputParam[] commands, out InvokeCustomCommandsResItem[] outputs)
    {
        var outcome = new GameRuleDataUpdated { Data = new() { [KolDataType.inventory] = [], [KolDataType.playdata] = [] } };
        outputs = new InvokeCustomCommandsResItem[commands.Length];
        for (var i = 0; i < commands.Length; i++)
        {
            var data = parser.ToKolUserGameData(KolUserGameData.CreateEmpty<SampleData>(), Blocks.Data);
            var result = engine.InvokeCommand(data, commands[i], Seed, null, "p1", 0, false);
            if (result.ResultType != KolCommandResultType.Success) return null;
            var random = new KolRandom(Seed, result.UpdatedValues.GenerateCount);
            if (result.UpdatedValues.GenerateCount > 0) Seed = (long)random.Seed;
            outputs[i] = new InvokeCustomCommandsResItem { CommandType = commands[i].GetType().Name, OutputParam = JsonConvert.SerializeObject(result.OutputParam) };
            var touched = result.UpdatedValues.DataAccessHistory;
            foreach (var (type, after) in parser.ToGameRuleDataUpdated(result.UpdatedValues.UpdatedData, touched).Data)
                foreach (var key in touched[type])
                    if (after.TryGetValue(key, out var block))
                    {
                        outcome.Data[type][key] = block;
                        Blocks.Data[type][key] = new GameRuleDataBlock { Value = block.Value, Hash = block.Hash, Revision = (Blocks.Data[type].GetValueOrDefault(key)?.Revision ?? 0) + 1 };
                    }
                    else if (Blocks.Data[type].Remove(key)) outcome.Data[type][key] = new GameRuleDataBlockUpdate { UpdateType = DataBlockUpdateType.D };
        }
        return outcome;
    }

    static string Text(GameRuleDataUpdated outcome) => string.Join("\n",
        from type in outcome.Data
        from block in type.Value
        orderby type.Key, block.Key
        select $"{type.Key} {block.Key} {(block.Value.UpdateType == DataBlockUpdateType.D ? "gone" : block.Value.Hash)}");
}
