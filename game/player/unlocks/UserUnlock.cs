using Newtonsoft.Json;

/// <summary>Which parts of the game are open.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserUnlock : BaseUser
{
    [JsonProperty] internal readonly OrderedDictionary<string, UnlockData> m_UnlockDatas = [];

    public IReadOnlyDictionary<string, UnlockData> UnlockDatas => m_UnlockDatas;

    public override void Start()
    {
        foreach (var row in Table.Unlock.Values) m_UnlockDatas.TryAdd(row.Key, new UnlockData(row.Key));
    }

    public bool IsUnlock(string key) => m_UnlockDatas.TryGetValue(key, out var content) && !content.IsLock();

    /// <summary>Nothing for a content that the game doesn't have.</summary>
    public void SetUnlock(string key, bool isUnlock) => m_UnlockDatas.GetValueOrDefault(key)?.Unlock(isUnlock);
}
