using Newtonsoft.Json;

namespace qo.Service;

/// <summary>What a queued request carries.</summary>
public enum KolCommandType
{
    GeneralApiRequest = 0,
    CustomCommandRequest = 1,
    ScheduledCommandRequest = 2,
}

/// <summary>A request in the queue.</summary>
public class KolApiRequestContext
{
    static long RequestIdCounter;

    [JsonIgnore] public long RequestId { get; } = ++RequestIdCounter;
    public KolCommandType CommandType { get; set; }
    /// <summary>The answer brings changed game data, and commands wait until it is in place.</summary>
    public bool IsGameRuleDataUpdatedResponse { get; set; }
    [JsonIgnore] public Type ResponseType { get; set; }
    public KolGeneralApiRequestContext GeneralApiRequest { get; set; }
    /// <summary>What it carries instead of a general request.</summary>
    public KolMultiCustomCommandRequestContext CustomCommands { get; set; }

    internal KolServerCallProgress Progress => GeneralApiRequest?.Progress.Progress ?? CustomCommands.Progress.Progress;
}

public class KolGeneralApiRequestContext
{
    public KolApiCallProgress Progress { get; set; }
    public IKolBaseRequest GeneralRequest { get; set; }
}
