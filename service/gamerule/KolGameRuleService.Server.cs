using KOL.GameProvisioning;

namespace qo.Service.GameRule;

public partial class KolGameRuleService<U>
{
    public override async Task<GetMyGameDataResult> GetMyGameData()
    {
        if ((await Api.InvokeApiAsync(new GetMyGameDataRequest())).Response is GetMyGameDataResponse response)
            return new GetMyGameDataResult(true, response.DTSegment ?? "", response.ScheduleCmdReses);
        Log.E("[API(GameRule)]Server error.");
        return GetMyGameDataResult.Fail();
    }

    internal override void m_TakeMyGameData(GetMyGameDataResponse response)
    {
        var schedules = response.ScheduleDatas?.ToDictionary(schedule => schedule.ScheduleId);
        TakeBlocks(Copy(response.MyGameData));
        orgDataBlockDic = Copy(response.MyGameData);
        ScheduleDataInfos = schedules ?? ScheduleDataInfos;
        TellAll();
    }

    public override async Task<bool> ApplyPlayDataEvent(string[] categoryIds) =>
        (await Api.InvokeApiAsync(new ApplyPlayDataEventRequest { CategoryIds = categoryIds })).Progress.IsSuccess;

    public override async Task<DateTime> GetServerTime()
    {
        if ((await Api.InvokeApiAsync(new GetServerTimeRequest())).Response is not GetServerTimeResponse response) return default;
        var now = DateTimeOffset.UtcNow;
        TimeUtility.CurrentTimeSpanOffset = DateTimeOffset.FromUnixTimeSeconds(response.ServerTime) - now;
        TimeUtility.CurrentTimestampOffsetInMillis = response.ServerTime * 1000 - now.ToUnixTimeMilliseconds();
        return TimeUtility.Now();
    }

    public override async Task<T> RenewSchedule<T>(string scheduleId)
    {
        var provisioned = KolGameProvisioning.Data.ScheduleDatas;
        if (!ScheduleDataInfos.TryGetValue(scheduleId, out var info))
        {
            Log.E(provisioned.ContainsKey(scheduleId) ? "[API(GameRule)] GameData Not Gained ScheduleId {0}." : "[API(GameRule)] GameProvisioning not Set ScheduleId {0}.", scheduleId);
            return null;
        }
        var now = TimeUtility.Now();
        if (new SeasonService(now).GetCurrentSeasonInfo(provisioned[scheduleId].SeasonSetting) is not { } season) return null;
        if (info.LastSeasonIdx >= season.SeasonIdx)
        {
            Log.L("[API(GameRule)] Season End Not Reached {0}, End At {1}.", scheduleId, season.Periods[0].EndAt);
            return null;
        }
        var command = CommandFor(info, season);
        var progress = await _client.InvokeAsync<T>([(KolCommandInputParam)command], KolCustomCommandCallType.CallAndWait, KolCommandType.ScheduledCommandRequest);
        if (!progress.Progress.IsSuccess)
        {
            Log.E($"[API({GetServiceName()})] Failed Received InvokeScheduledCommandAsync response.");
            return null;
        }
        SetRenewed(command, scheduleId, now);
        return progress.OutputList[0];
    }

    public override async Task<List<KolScheduledCommandOutputParam>> RenewScheduleAll()
    {
        var now = TimeUtility.Now();
        var seasons = new SeasonService(now);
        Dictionary<string, IKolScheduledCommandInputParam> commands = [];
        foreach (var (scheduleId, info) in ScheduleDataInfos)
        {
            if (!KolGameProvisioning.Data.ScheduleDatas.TryGetValue(scheduleId, out var schedule)) Log.E("[API(GameRule)] GameProvisioning not Set ScheduleId {0}.", scheduleId);
            else if (seasons.GetCurrentSeasonInfo(schedule.SeasonSetting) is { } season) commands.Add(scheduleId, CommandFor(info, season));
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
        foreach (var ((scheduleId, command), output) in commands.Zip(progress.OutputList))
            if (output is not null) SetRenewed(command, scheduleId, now);
        return progress.OutputList;
    }

    IKolScheduledCommandInputParam CommandFor(ScheduleDataInfo info, SeasonInfo season)
    {
        var command = (IKolScheduledCommandInputParam)Activator.CreateInstance(_commandService.ScheduledCommandTypes[info.ScheduleId]);
        (command!.CurrentSeasonIdx, command.LastSeasonIdx, command.LastUpdateTime) = (season.SeasonIdx, info.LastSeasonIdx, info.LastUpdatedAt);
        return command;
    }

    /// <summary>The state may have been fetched anew while the command was on its way.</summary>
    void SetRenewed(IKolScheduledCommandInputParam command, string scheduleId, DateTime now)
    {
        if (!ScheduleDataInfos.TryGetValue(scheduleId, out var info)) return;
        info.LastUpdatedAt = now;
        info.LastSeasonIdx = Math.Max(info.LastSeasonIdx, command.CurrentSeasonIdx);
    }
}
