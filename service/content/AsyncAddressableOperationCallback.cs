namespace qo;

public enum AsyncAddressableOperationStatus
{
    WaitForDecision = 0,
    CheckCatalog = 1,
    GetKeys = 2,
    GetDownloadSize = 3,
    Downloading = 4,
    Completed = 5,
}

public enum DownloadMode
{
    DownloadImmediately = 0,
    /// <summary>Asks the player before it begins.</summary>
    GetDownloadSizeWithDecisionAndDownload = 1,
    GetDownloadSizeAndDownload = 2,
}

/// <summary>How far a download is. While it waits for a decision, the player says whether it goes on.</summary>
public class AsyncAddressableOperationCallback
{
    public Action OnStart;
    public Action OnProgressChanged;
    public Action OnComplete;
    public Action OnSucceed;
    public Action OnFailed;

    /// <summary>Bytes that are still to come.</summary>
    public long DownloadSize;
    public List<object> DataKeys = [];
    public Dictionary<object, IList<ResourceLocation>> LocationMap = [];

    ContentOperation<bool> _downloadHandle;
    float _progressPercent;

    public AsyncAddressableOperationStatus AsyncAddressableOperationStatus { get; set; }
    public DownloadMode DownloadMode { get; set; }
    public bool IsConfirm { get; private set; }
    public bool IsDone { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float PercentProgress => _downloadHandle is { IsValid: true } ? _progressPercent = _downloadHandle.PercentComplete : _progressPercent;

    /// <summary>The player wants it.</summary>
    public void Continue() => (IsConfirm, IsDone) = (true, false);

    /// <summary>The player doesn't.</summary>
    public void Cancel() => (IsConfirm, IsDone) = (true, true);

    public void m_Reset() => IsConfirm = IsDone = false;

    public void m_Success() => End(OnSucceed);

    public void m_Fail() => End(OnFailed);

    public void m_Complete() => End(null);

    public void m_SetDownloadHandle(ContentOperation<bool> handle) => _downloadHandle = handle;

    void End(Action how)
    {
        how?.Invoke();
        OnComplete?.Invoke();
        AsyncAddressableOperationStatus = AsyncAddressableOperationStatus.Completed;
        IsDone = true;
    }
}
