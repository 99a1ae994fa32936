namespace qo.Service.GameRule;

/// <summary>
/// A player's game data on the device. Commands run here first and show at once; the server confirms them later, or
/// they are undone.
/// </summary>
public abstract class KolGameRuleService(KolAccount user, KolApiClient api) : KolService(user, api)
{
    /// <summary>Runs a command on a copy of the data.</summary>
    /// <param name="serverCall">The server will run it too, so it draws from the shared seed.</param>
    public abstract KolCommandResult Simulate(KolCommandInputParam inputParam, bool serverCall, int offset, bool forceSimulation);

    public abstract Task<KolCustomCommandCallProgress<T>> InvokeCustomCommandAsync<U1, T>(KolCommandInputParam<U1, T> inputParam) where U1 : KolUserGameData where T : KolCommandOutputParam;

    /// <summary>Answers as soon as it has run on the device.</summary>
    /// <param name="callServer">It is sent at once, not together with later ones.</param>
    public abstract Task<KolCustomCommandCallProgress<T>> SubmitCustomCommandAsync<U1, T>(KolCommandInputParam<U1, T> inputParam, bool callServer) where U1 : KolUserGameData where T : KolCommandOutputParam;

    public abstract Task<KolCustomCommandCallProgress<T>> InvokeScheduledCommandAsync<U1, T>(KolScheduledCommandInputParam<U1, T> inputParam) where U1 : KolUserGameData where T : KolCommandOutputParam;
    public abstract Task<KolMultiCustomCommandCallProgress<T>> InvokeScheduledCommandsAsync<T>(List<KolCommandInputParam> inputParams) where T : KolCommandOutputParam;

    public abstract KolUserGameData GetUserGameData();

    /// <summary>Sends the commands that wait for more, and waits for the answer.</summary>
    public abstract Task FlushAsync();
    public abstract bool IsIdle();

    /// <summary>Notes what a command touched: the blocks before and after.</summary>
    public abstract void m_FilterDataBlock(KolCommandResult simulationResult, KolCustomCommandRequestContext context);
    public abstract void m_UpdateUserGameData(KolUserGameData userGameData);
    /// <summary>Takes what the server changed into the present blocks and the player's data; nothing of it when it can't be read.</summary>
    public abstract void m_UpdateUserGameDataByDataBlock(GameRuleDataUpdated outcomeData);
    public abstract void m_UpdateGameDataToCacheDataBlock(GameRuleDataUpdated outcomeData);
    /// <summary>For what the server confirmed.</summary>
    public abstract void m_UpdateGameDataToBackupCacheDataBlock(GameRuleDataUpdated outcomeData);
    public abstract GameRuleData m_GetOrgDataBlock();
    public abstract GameRuleData m_GetCacheDataBlock();
    /// <summary>Back to what the server confirmed.</summary>
    public abstract void m_RollBackDataBlock();
    internal abstract void m_TakeMyGameData(GetMyGameDataResponse response);

    /// <summary>Fetches all data. Has to succeed once before the first command.</summary>
    public abstract Task<GetMyGameDataResult> GetMyGameData();
    /// <summary>Runs the command of a schedule if its season has ended.</summary>
    public abstract Task<T> RenewSchedule<T>(string scheduleId) where T : KolScheduledCommandOutputParam;
    public abstract Task<List<KolScheduledCommandOutputParam>> RenewScheduleAll();
    /// <summary>Lets the server apply what happened to the player from outside.</summary>
    public abstract Task<bool> ApplyPlayDataEvent(string[] categoryIds);
    /// <summary>Sets the clock by the server's. Without an answer the result is empty.</summary>
    public abstract Task<DateTime> GetServerTime();
}

/// <param name="Segment">What the server told along with the data.</param>
/// <param name="ScheduleCmdReses">What the server ran for seasons that had ended.</param>
public readonly record struct GetMyGameDataResult(bool Success, string Segment, InvokeCustomCommandsResItem[] ScheduleCmdReses)
{
    public static GetMyGameDataResult Fail() => default;
}
