/*
 * Plays the server's side of the game rules. It holds the player's blocks and the random seed,
 * runs each command that the device sends with its own engine, and compares the outcome with the
 * one the device reports. Confirm does this for single, grouped and scheduled commands: Read turns
 * the request into commands, Run applies them, Texts makes both outcomes comparable and
 * TakeMoments adopts the device's times. If anything fails, blocks and seed go back to what they
 * were and the call is refused.
 */
using System.Text;
using System.Text.RegularExpressions;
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
    /// <summary>
    /// Goes to the device with each answer, so that both sides draw the same random numbers for the
    /// next command.
    /// </summary>
    public long Seed { get; private set; } = 42;
    /// <summary>How often the device came to something else, or sent what can't be run here.</summary>
    public int Refused { get; private set; }
    public ScheduleDataInfo Daily { get; } = new() { ScheduleId = "daily", LastSeasonIdx = 0, LastUpdatedAt = FirstDay };

    void AnswerGameRule()
    {
        // The empty blocks must be there before BeginGame runs, since Run reads from them and
        // writes to them.
        Blocks = parser.ToGameRuleDataFullVersion(KolUserGameData.CreateEmpty<SampleData>());
        Run([new BeginGame { ProfileName = "Mira" }]);
        Answer("/gamerule/api/gettime/", _ => DateTimeOffset.UtcNow.ToUnixTimeSeconds().ToString());
        Answer("/gamerule/api/getmygamedata/", _ => new GetMyGameDataResponse
        {
            MyGameData = Blocks,
            NewSeed = Seed,
            ScheduleDatas = [Daily, new ScheduleDataInfo { ScheduleId = "later" }],
        });
        // A single command is the request itself, so it is wrapped in a list of one. The other two
        // paths carry their list in CommandRequests.
        Answer("/gamerule/api/invokecustomcommand/", call => Confirm(call, [call.Json], outputs => new InvokeCustomCommandResponse { OutputParam = outputs[0].OutputParam, NewSeed = Seed }));
        Answer("/gamerule/api/invokecustomcommands/", call => Confirm(call, call.Json["CommandRequests"], outputs => new InvokeCustomCommandsResponse { CommandResponses = outputs, NewSeed = Seed }));
        Answer("/gamerule/api/invokescheduledcommands/", call => Confirm(call, call.Json["CommandRequests"], outputs => new InvokeScheduledCommandsResponse { CommandResponses = outputs, NewSeed = Seed }));
    }

    /// <summary>Lets the server change the player's data by itself, as rewards do.</summary>
    public GameRuleDataUpdated Run(params KolCommandInputParam[] commands) => Run(commands, out _);

    object Confirm(Received call, IEnumerable<JToken> requests, Func<InvokeCustomCommandsResItem[], object> answer)
    {
        var (blocks, seed) = (Blocks, Seed);
        // Run and TakeMoments change the blocks in place. They work on this deep copy, so the old
        // object stays untouched and can be put back if a later command fails.
        Blocks = JsonConvert.DeserializeObject<GameRuleData>(JsonConvert.SerializeObject(Blocks));
        try
        {
            KolCommandInputParam[] commands = [.. requests.Select(Read)];
            var scheduled = commands.OfType<IKolScheduledCommandInputParam>().ToArray();
            // After lost answers the device doesn't know that this season was paid.
            if (scheduled.Any(command => command.LastSeasonIdx != Daily.LastSeasonIdx)) throw new InvalidOperationException($"The last season here is {Daily.LastSeasonIdx}.");
            var outcome = Run(commands, out var outputs);
            var onDevice = call.Json["OutcomeData"].ToObject<GameRuleDataUpdated>();
            // The outcomes are compared as sets of lines, so order doesn't matter. Texts blanks
            // the times: "ist":170,"rcv":3 and "ist":169,"rcv":2 both become "ist":... and count
            // as equal.
            var (here, there) = (Texts(outcome), Texts(onDevice));
            if (!here.SetEquals(there)) throw new InvalidOperationException($"Here it is\n{string.Join("\n", here.Except(there))}\nand on the device\n{string.Join("\n", there.Except(here))}");
            // Only after the comparison, when the outcomes are known to differ in nothing but
            // those times.
            TakeMoments(onDevice);
            // The season moves on only once the commands are confirmed. The catch block doesn't
            // restore it, so it must not be set any earlier.
            foreach (var command in scheduled) Daily.LastSeasonIdx = command.CurrentSeasonIdx;
            return answer(outputs);
        }
        catch (Exception error)
        {
            (Blocks, Seed) = (blocks, seed);
            Refused++;
            return Refuse(call, error, SubErrorCode.HASH_MISMATCH);
        }
    }

    KolCommandInputParam Read(JToken request)
    {
        // InputParam is JSON within JSON: a text that is parsed on its own, into the type found by
        // the command's name. An unknown name throws, and Confirm turns that into a refusal.
        var name = (string)request["CommandType"];
        var type = engine.CustomCommandTypes.GetValueOrDefault(name) ?? throw new InvalidOperationException($"There is no command \"{name}\" here.");
        return (KolCommandInputParam)JsonConvert.DeserializeObject((string)request["InputParam"], type, CollectionsAsWritten.Settings);
    }

    GameRuleDataUpdated Run(KolCommandInputParam[] commands, out InvokeCustomCommandsResItem[] outputs)
    {
        // The loop below writes into these two dictionaries by type, so they must exist even if
        // they stay empty.
        var outcome = new GameRuleDataUpdated { Data = new() { [KolDataType.inventory] = [], [KolDataType.playdata] = [] } };
        outputs = new InvokeCustomCommandsResItem[commands.Length];
        for (var i = 0; i < commands.Length; i++)
        {
            // Read anew from the blocks for each command, so the second command sees what the
            // first one changed.
            var data = parser.ToKolUserGameData(KolUserGameData.CreateEmpty<SampleData>(), Blocks.Data);
            var result = engine.InvokeCommand(data, commands[i], Seed, null, "p1", 0, false);
            if (result.ResultType != KolCommandResultType.Success) throw new InvalidOperationException($"{commands[i].GetType().Name} ends with {result.ResultType} here: {result.Refusal ?? result.Error?.Message}");
            var random = new KolRandom(Seed, result.UpdatedValues.GenerateCount);
            // A command that drew no random numbers leaves the seed alone. Otherwise the next
            // command goes on from the seed that KolRandom gives for this count.
            if (result.UpdatedValues.GenerateCount > 0) Seed = (long)random.Seed;
            outputs[i] = new InvokeCustomCommandsResItem { CommandType = commands[i].GetType().Name, OutputParam = JsonConvert.SerializeObject(result.OutputParam) };
            var touched = result.UpdatedValues.DataAccessHistory;
            // Only touched keys are looked at. A key that is still there is written back, and one
            // that has gone is removed and reported with D, but only if the blocks had it. When
            // two commands change the same key, the outcome keeps the later state.
            foreach (var (type, after) in parser.ToGameRuleDataUpdated(result.UpdatedValues.UpdatedData, touched).Data)
                foreach (var key in touched[type])
                    if (after.TryGetValue(key, out var block))
                    {
                        outcome.Data[type][key] = block;
                        // The revision counts writes: 3 becomes 4, and a new block starts at 1.
                        Blocks.Data[type][key] = new GameRuleDataBlock { Value = block.Value, Hash = block.Hash, Revision = (Blocks.Data[type].GetValueOrDefault(key)?.Revision ?? 0) + 1 };
                    }
                    else if (Blocks.Data[type].Remove(key)) outcome.Data[type][key] = new GameRuleDataBlockUpdate { UpdateType = DataBlockUpdateType.D };
        }
        return outcome;
    }

    /// <summary>The blocks without when energy began to come back, and how much did: the device was a little earlier.</summary>
    static HashSet<string> Texts(GameRuleDataUpdated outcome) =>
    [
        .. from type in outcome.Data
           from block in type.Value
           select $"{type.Key} {block.Key} {(block.Value.UpdateType == DataBlockUpdateType.D ? "gone" : Regex.Replace(Encoding.UTF8.GetString(block.Value.Value), "\"ist\":-?\\d+(,\"rcv\":\\d+)?", "\"ist\":..."))}",
    ];

    /// <summary>Those of the device count, or energy would be there on one side only.</summary>
    void TakeMoments(GameRuleDataUpdated onDevice)
    {
        // Value and hash are taken together, as the hash belongs to the value, while the revision
        // stays the server's own. Removed blocks are no longer found and are passed over.
        foreach (var (type, blocks) in onDevice.Data)
            foreach (var (key, block) in blocks)
                if (Blocks.Data[type].TryGetValue(key, out var own)) (own.Value, own.Hash) = (block.Value, block.Hash);
    }
}
