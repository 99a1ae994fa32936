using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>Whether a part of the game is open. Its level opens it at once; the flag says that the player was told, or that a tutorial opened it.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UnlockData(string key) : BaseData(key)
{
    [JsonProperty] bool m_IsUnlock;

    readonly LockContentCondition condition = new LockContentConditionAccountLevel(key);

    [JsonProperty] public override string Key { get; set; } = key;

    public TableUnlockData Data => Table.Unlock.GetData(Key);

    public bool IsLock() => IsDataLock() && IsConditionLock();
    public bool IsDataLock() => !m_IsUnlock;
    public bool IsConditionLock() => condition.IsLock();

    public void Unlock(bool isUnlock) => m_IsUnlock = isUnlock;
}
