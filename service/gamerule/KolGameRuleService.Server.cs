/*
 * Fetches the player's data and the time from the server and renews schedules whose season has
 * moved on. Fetched data replaces both block states and the schedule infos. RenewSchedule and
 * RenewScheduleAll go through InTurn, find the current season, build a command for it and send it
 * through the command client. Only after success do they write the new season into
 * ScheduleDataInfos, which later renewals start from.
 */
using KOL.GameProvisioning;

namespace qo.Service.GameRule;

public partial class KolGameRuleService<U>
{
    bool isRenewing;

    /// <summary>
    /// Reports only the segment and the schedule results; the blocks in the same response are taken
    /// by m_TakeMyGameData.
    /// </summary>
    public override async Task<GetMyGameDataResult> GetMyGameData()
    {
        if ((await Api.InvokeApiAsync(new GetMyGameDataRequest())).Response is GetMyGameDataResponse response)
            return new GetMyGameDataResult(true, response.DTSegment ?? "", response.ScheduleCmdReses);
        Log.E("[API(GameRule)]Server error.");
        return GetMyGameDataResult.Fail();
    }

    internal override void m_TakeMyGameData(GetMyGameDataResponse response)
    {
        // Built before anything is replaced, so a duplicate schedule id throws while the old state
        // is still whole. A missing list stays null, and the infos at hand are kept.
        var schedules = response.ScheduleDatas?.ToDictionary(schedule => schedule.ScheduleId);
        TakeBlocks(Copy(response.MyGameData), static _ => true);
        // A second copy of its own, since commands change the cached blocks in place and would
        // otherwise change the accepted ones too.
        orgDataBlockDic = Copy(response.MyGameData);
        ScheduleDataInfos = schedules ?? ScheduleDataInfos;
        TellAll();
    }

    public override async Task<bool> ApplyPlayDataEvent(string[] categoryIds) =>
        (await Api.InvokeApiAsync(new ApplyPlayDataEventRequest { CategoryIds = categoryIds })).Progress.IsSuccess;

    public override async Task<DateTime> GetServerTime()
    {
        // Without an answer the offsets stay as they were and the caller gets the default
        // DateTime.
        if ((await Api.InvokeApiAsync(new GetServerTimeRequest())).Response is not GetServerTimeResponse response) return default;
        var now = DateTimeOffset.UtcNow;
        // Both offsets are server minus device, from one reading of the clock: 1000 s on the
        // server and 998.5 s on the device give 1.5 s and 1500 ms.
        TimeUtility.CurrentTimeSpanOffset = DateTimeOffset.FromUnixTimeSeconds(response.ServerTime) - now;
        TimeUtility.CurrentTimestampOffsetInMillis = response.ServerTime * 1000 - now.ToUnixTimeMilliseconds();
        return TimeUtility.Now();
    }

    public override Task<T> RenewSchedule<T>(string scheduleId) => InTurn(() => Renew<T>(scheduleId));

    /// <summary>
    /// Null covers both a schedule with nothing to renew and a failed command; only the log tells
    /// them apart.
    /// </summary>
    async Task<T> Renew<T>(string scheduleId) where T : KolScheduledCommandOutputParam
    {
        var provisioned = KolGameProvisioning.Data.ScheduleDatas;
        if (!ScheduleDataInfos.TryGetValue(scheduleId, out var info))
        {
            Log.E(provisioned.ContainsKey(scheduleId) ? "[API(GameRule)] GameData Not Gained ScheduleId {0}." : "[API(GameRule)] GameProvisioning not Set ScheduleId {0}.", scheduleId);
            return null;
        }
        var now = TimeUtility.Now();
        if (new SeasonService(now).GetCurrentSeasonInfo(provisioned[scheduleId].SeasonSetting) is not { } season) return null;
        // Due only when the season has moved on: with 4 as the last one, season 4 does nothing and
        // season 5 renews.
        if (info.LastSeasonIdx >= season.SeasonIdx)
        {
            Log.L("[API(GameRule)] Season End Not Reached {0}, End At {1}.", scheduleId, season.Periods[0].EndAt);
            return null;
        }
        if (CommandFor(info, season) is not { } command) return null;
        // Sent as a list of one, so its output is the first in OutputList.
        var progress = await _client.InvokeAsync<T>([(KolCommandInputParam)command], KolCustomCommandCallType.CallAndWait, KolCommandType.ScheduledCommandRequest);
        if (!progress.Progress.IsSuccess)
        {
            Log.E($"[API({GetServiceName()})] Failed Received InvokeScheduledCommandAsync response.");
            return null;
        }
        SetRenewed(command, scheduleId, now);
        return progress.OutputList[0];
    }

    public override Task<List<KolScheduledCommandOutputParam>> RenewScheduleAll() => InTurn(RenewAll);

    /// <summary>
    /// Unlike Renew, this doesn't compare season numbers itself: each known schedule with a current
    /// season gets a command. An empty list means that there was nothing to do, null that it
    /// failed.
    /// </summary>
    async Task<List<KolScheduledCommandOutputParam>> RenewAll()
    {
        var now = TimeUtility.Now();
        var seasons = new SeasonService(now);
        Dictionary<string, IKolScheduledCommandInputParam> commands = [];
        foreach (var (scheduleId, info) in ScheduleDataInfos)
        {
            // A schedule that the provisioning lacks is logged and left out, so the others are
            // still renewed.
            if (!KolGameProvisioning.Data.ScheduleDatas.TryGetValue(scheduleId, out var schedule)) Log.E("[API(GameRule)] GameProvisioning not Set ScheduleId {0}.", scheduleId);
            else if (seasons.GetCurrentSeasonInfo(schedule.SeasonSetting) is { } season && CommandFor(info, season) is { } command) commands.Add(scheduleId, command);
        }
        if (commands.Count == 0) return [];
        var progress = await InvokeScheduledCommandsAsync<KolScheduledCommandOutputParam>([.. commands.Values.Cast<KolCommandInputParam>()]);
        // Those that were not due answered nothing and stay as they are.
        if (progress.OutputList.All(output => output is null)) return progress.OutputList;
        if (!progress.Progress.IsSuccess)
        {
            Log.E($"[API({GetServiceName()})] Failed Received InvokeScheduledCommandAsync response.");
            return null;
        }
        // Outputs are matched to schedules by position; this works because the inputs were listed
        // from the same dictionary, unchanged since.
        foreach (var ((scheduleId, command), output) in commands.Zip(progress.OutputList))
            if (output is not null) SetRenewed(command, scheduleId, now);
        return progress.OutputList;
    }

    /// <summary>One after the other: each must see what the one before it renewed, also when only the server knows.</summary>
    async Task<T> InTurn<T>(Func<Task<T>> renew)
    {
        while (isRenewing || Api is { HasEnded: false, worker.IsGameRuleDataUpdateRunning: true }) await Tasks.NextFrame();
        // No await lies between the end of the wait and this line, so another renewal on the same
        // thread can't slip in.
        isRenewing = true;
        try
        {
            return await renew();
        }
        finally
        {
            // Also reached when the renewal throws; otherwise later ones would wait forever.
            isRenewing = false;
        }
    }

    /// <summary>Null for a schedule that only later versions of the game know.</summary>
    IKolScheduledCommandInputParam CommandFor(ScheduleDataInfo info, SeasonInfo season)
    {
        if (!_commandService.ScheduledCommandTypes.TryGetValue(info.ScheduleId, out var type))
        {
            Log.E("[API(GameRule)] No command for ScheduleId {0}.", info.ScheduleId);
            return null;
        }
        // Needs a public constructor without parameters on the command type.
        var command = (IKolScheduledCommandInputParam)Activator.CreateInstance(type);
        (command!.CurrentSeasonIdx, command.LastSeasonIdx, command.LastUpdateTime) = (season.SeasonIdx, info.LastSeasonIdx, info.LastUpdatedAt);
        return command;
    }

    /// <summary>The state may have been fetched anew while the command was on its way.</summary>
    void SetRenewed(IKolScheduledCommandInputParam command, string scheduleId, DateTime now)
    {
        // Looked up again by id, as the info read before the command may belong to a dictionary
        // that was replaced.
        if (!ScheduleDataInfos.TryGetValue(scheduleId, out var info)) return;
        info.LastUpdatedAt = now;
        // Never goes back: if the fetched info already says 6 and the command was for 5, it stays
        // 6.
        info.LastSeasonIdx = Math.Max(info.LastSeasonIdx, command.CurrentSeasonIdx);
    }
}
