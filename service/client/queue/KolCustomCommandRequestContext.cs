namespace qo.Service;

/// <summary>How a command is sent.</summary>
public enum KolCustomCommandCallType
{
    /// <summary>Together with others, a little later.</summary>
    CallLater = 0,
    CallAndDontWait = 1,
    CallAndWait = 2,
}

/// <summary>A command on its way: it runs on the device, then on the server.</summary>
public class KolCustomCommandRequestContext(KolCommandInputParam inputParam, KolCustomCommandCallType callType, KolCommandType commandType)
{
    public KolCommandInputParam InputParam { get; } = inputParam;
    /// <summary>As it was when the device began to run it: the object may serve for the next command too.</summary>
    internal string InputText { get; set; }
    public KolCustomCommandCallType CallType { get; set; } = callType;
    public KolCommandType CommandType { get; } = commandType;
    public KolCustomCommandCallProgress Progress { get; } = new();
    /// <summary>The blocks that it touched, as they were before.</summary>
    public GameRuleData SourceData { get; set; }
    /// <summary>What it made of them. There as soon as it has run on the device, also in vain.</summary>
    public GameRuleDataUpdated OutcomeData { get; set; }
    /// <summary>How many random numbers it drew.</summary>
    public int SeedGenerateCount { get; set; }
    internal bool IsSent { get; set; }
}

/// <summary>Commands that are sent together.</summary>
public class KolMultiCustomCommandRequestContext
{
    public GameRuleData SourceData { get; set; }
    public GameRuleDataUpdated OutcomeData { get; set; }
    public KolMultiCustomCommandCallProgress Progress { get; set; } = new();
    public List<KolCommandInputParam> InputParamList { get; set; } = [];
    /// <summary>What is sent of them, by their places. Earlier versions kept none.</summary>
    public Dictionary<int, string> InputTexts { get; set; } = [];
    public KolCustomCommandCallType CallType { get; set; }
    /// <summary>How many random numbers they drew.</summary>
    public int SeedOffset { get; set; }

    public KolMultiCustomCommandRequestContext() { }

    internal KolMultiCustomCommandRequestContext(KolCustomCommandRequestContext first)
    {
        (SourceData, OutcomeData, CallType) = (first.SourceData, first.OutcomeData, first.CallType);
        Progress.Progress = first.Progress.Progress;
        Append(first);
    }

    internal void Merge(KolCustomCommandRequestContext command)
    {
        command.Progress.Progress = Progress.Progress;
        if (command.CallType != KolCustomCommandCallType.CallLater) CallType = command.CallType;
        foreach (var (type, blocks) in command.SourceData.Data)
            foreach (var (key, block) in blocks)
                // What an earlier command of the batch made is not what the server has.
                if (OutcomeData.Data[type].GetValueOrDefault(key) is null) SourceData.Data[type].TryAdd(key, block);
        foreach (var (type, blocks) in command.OutcomeData.Data)
            foreach (var (key, block) in blocks) OutcomeData.Data[type][key] = block;
        Append(command);
    }

    void Append(KolCustomCommandRequestContext command)
    {
        InputTexts[InputParamList.Count] = command.InputText;
        InputParamList.Add(command.InputParam);
        Progress.OutputList.Add(command.Progress.Output);
        SeedOffset += command.SeedGenerateCount;
    }
}
