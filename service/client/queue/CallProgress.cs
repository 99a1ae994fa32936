namespace qo.Service;

/// <summary>How far a call is. Everybody who waits for the same call shares one.</summary>
public class KolServerCallProgress
{
    public bool IsDone { get; set; }
    public bool IsSuccess { get; set; }
    /// <summary>Why the request could not even be written. It goes to whoever made the call.</summary>
    internal Exception Error { get; set; }
    /// <summary>Why the server refused, when it said so.</summary>
    internal ServerErrorResponse Refusal { get; set; }

    internal void Finish(bool success) => (IsSuccess, IsDone) = (success, true);
}

public class KolApiCallProgress
{
    public KolServerCallProgress Progress { get; set; } = new();
    /// <summary>Null until an answer has come.</summary>
    public IKolBaseResponse Response { get; set; }
}

public class KolCustomCommandCallProgress
{
    public KolServerCallProgress Progress { get; set; } = new();
    /// <summary>What the command answered on the device. Null when it was refused there.</summary>
    public KolCommandOutputParam Output { get; set; }
}

public class KolMultiCustomCommandCallProgress
{
    public KolServerCallProgress Progress { get; set; } = new();
    public List<KolCommandOutputParam> OutputList { get; set; } = [];
}

public class KolCustomCommandCallProgress<T>(KolCustomCommandCallProgress progress) where T : KolCommandOutputParam
{
    public KolServerCallProgress Progress { get; } = progress.Progress;
    public T Output { get; } = (T)progress.Output;
}

public class KolMultiCustomCommandCallProgress<T> where T : KolCommandOutputParam
{
    /// <summary>That of the first command that was sent.</summary>
    public KolServerCallProgress Progress { get; }
    public List<T> OutputList { get; }

    public KolMultiCustomCommandCallProgress(List<KolCustomCommandRequestContext> commands)
    {
        Progress = (commands.Find(command => command.IsSent) ?? commands[0]).Progress.Progress;
        OutputList = commands.ConvertAll(command => (T)command.Progress.Output);
    }
}
