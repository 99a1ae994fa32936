namespace qo.Service;

/// <summary>How far a call is. Everybody who waits for the same call shares one.</summary>
public class KolServerCallProgress
{
    public bool IsDone { get; set; }
    public bool IsSuccess { get; set; }
    /// <summary>Why the request could not even be written. It goes to whoever made the call.</summary>
    internal Exception Error { get; set; }

    internal void Finish(bool success) => (IsSuccess, IsDone) = (success, true);
}

public class KolApiCallProgress
{
    public KolServerCallProgress Progress { get; set; } = new();
    /// <summary>Null until an answer has come.</summary>
    public IKolBaseResponse Response { get; set; }
}
