// Buffs that end with the next update count, unless it says otherwise.
public partial class BuffSystem
{
    public bool HasBuff(string key)
    {
        foreach (var buff in m_Buffs)
            if (buff.Key == key) return true;
        return false;
    }

    public bool HasBuff(BuffKind buffKind)
    {
        foreach (var buff in m_Buffs)
            if (buff.Data.buffKind == buffKind) return true;
        return false;
    }

    public bool HasBuff(BuffType buffType)
    {
        foreach (var buff in m_Buffs)
            if (buff.Data.type == buffType) return true;
        return false;
    }

    public bool HasBuffByGroup(string group)
    {
        foreach (var buff in m_Buffs)
            if (buff.Data.group == group) return true;
        return false;
    }

    /// <summary>The first of the group that isn't about to end, or null.</summary>
    public Buff GetBuff(string group)
    {
        // AddBuff appends, so the first match is the oldest. The text is a group here, but a key
        // in the overload with an out parameter.
        foreach (var buff in m_Buffs)
            if (buff.Data.group == group && !IsMarkedForRemove(buff.InstanceId)) return buff;
        return null;
    }

    public bool GetBuff(long instanceId, out Buff buff)
    {
        // Marked buffs must be found too, since Remove looks up by this the very ones that are
        // marked.
        foreach (var other in m_Buffs)
        {
            if (other.InstanceId != instanceId) continue;
            buff = other;
            return true;
        }
        buff = null;
        return false;
    }

    /// <summary>The buff is null when all of that key are about to end.</summary>
    public bool GetBuff(string key, out Buff buff)
    {
        buff = m_Buffs.Find(other => other.Key == key && !IsMarkedForRemove(other.InstanceId));
        // True alone doesn't promise a buff: if the only two of a key are both marked, the result
        // is true and the buff null.
        return HasBuff(key);
    }

    /// <summary>
    /// Evaluated while it is gone through, on the live list: adding or removing a buff meanwhile
    /// makes the enumeration throw.
    /// </summary>
    public IEnumerable<Buff> GetBuffs(string key) => m_Buffs.Where(buff => buff.Key == key);

    public IEnumerable<Buff> GetGroups(string group) => m_Buffs.Where(buff => buff.Data.group == group);

    /// <summary>
    /// Ids stay marked until RemoveMarked has ended the whole batch, so a buff ending then still
    /// sees the others as marked.
    /// </summary>
    public bool IsMarkedForRemove(long instanceId) => m_Removes.Contains(instanceId);

    /// <summary>
    /// A new list, so the caller may add or remove buffs while going through it.
    /// </summary>
    public List<Buff> GetAllBuffs() => m_Buffs.FindAll(buff => !IsMarkedForRemove(buff.InstanceId));

    public List<Buff> GetAllBuffs(BuffKind buffKind) =>
        m_Buffs.FindAll(buff => buff.Data.buffKind == buffKind && !IsMarkedForRemove(buff.InstanceId));
}
