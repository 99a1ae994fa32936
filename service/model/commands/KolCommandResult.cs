namespace KOL.Base.Test;

/// <summary>What a command answers.</summary>
public class KolCommandOutputParam;

/// <summary>For commands with nothing to tell.</summary>
public class KolCommandDefaultOutputParam : KolCommandOutputParam;

public class KolScheduledCommandOutputParam : KolCommandOutputParam;

public class CheckParamResult
{
    public bool IsSuccess { get; set; }
    public string Message { get; set; }

    public static CheckParamResult Success() => new() { IsSuccess = true };

    public static CheckParamResult Fail(string message) => new() { Message = message };
}

public enum KolCommandResultType
{
    Success = 0,
    BadParameter = 1,
    ConditionCheckFailure = 2,
    InvalidOperation = 3,
    NetworkError = 4,
    ServerTemporalError = 5,
    RuntimeError = 6,
}

public class KolCommandResult
{
    public KolCommandResultType ResultType { get; set; }
    public Dictionary<ushort, string> ConditionCheckResult { get; set; }
    public KolCommandOutputParam OutputParam { get; set; }
    /// <summary>Only after a success.</summary>
    public KolCommandUpdatedValues UpdatedValues { get; set; }
    /// <summary>What a <see cref="KolCommandResultType.RuntimeError"/> came from, for the log.</summary>
    public Exception Error { get; set; }
    /// <summary>What the command said when it refused, for the log.</summary>
    public string Refusal { get; set; }
}

public class KolCommandUpdatedValues
{
    public KolUserGameData UpdatedData { get; set; }
    /// <summary>How many random numbers it drew.</summary>
    public int GenerateCount { get; set; }
    /// <summary>The keys of the blocks that it touched.</summary>
    public Dictionary<KolDataType, HashSet<string>> DataAccessHistory { get; set; }
    public KolCommandServiceCall ServiceCalls { get; set; }
}
