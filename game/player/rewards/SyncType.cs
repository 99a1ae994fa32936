/// <summary>When a grant reaches the file of the save.</summary>
public enum SyncType
{
    /// <summary>With the next periodic save.</summary>
    Deferred = 0,
    Immediately = 1,
}
