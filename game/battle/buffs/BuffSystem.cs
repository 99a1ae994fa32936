using KOL.Vantor.Table;

public delegate void BuffAddHandler(Buff buff);

/// <summary>The buffs that a creature bears: which ones take hold, how long they last and when they end.</summary>
public partial class BuffSystem(Creature owner)
{
    const int MAX_BUFF_COUNT = 10;

    static long s_NextInstanceId;

    readonly List<Buff> m_Buffs = [];
    /// <summary>They end with the next update.</summary>
    readonly List<long> m_Removes = [];

    public event BuffAddHandler OnBuffAdded;
    public event BuffAddHandler OnBuffRemoved;

    public Creature Owner { get; } = owner;

    /// <summary>Those that end with the next update included.</summary>
    public IReadOnlyList<Buff> Buffs => m_Buffs;

    public static long GetNewInstanceId() => ++s_NextInstanceId;

    /// <summary>Ends all buffs and forgets all listeners.</summary>
    public void Initialize() => Release();

    public void Release()
    {
        RemoveAll();
        OnBuffAdded = null;
        OnBuffRemoved = null;
    }

    public void OnUpdate(float deltaTime)
    {
        if (m_Buffs.Count == 0) return;
        using (Buffers<Buff>.Rent(out var all))
        {
            all.AddRange(m_Buffs);
            foreach (var buff in all)
            {
                // A tick of one before it may have ended it.
                if (!m_Buffs.Contains(buff)) continue;
                buff.UpdateBuff(deltaTime);
                if (buff.RemainingTime <= 0) MarkForRemove(buff.InstanceId);
            }
        }
        RemoveMarked();
    }

    /// <summary>Null when it doesn't take hold: a stronger one of its group is there, or there are too many.</summary>
    public Buff AddBuff(Creature source, string key, float time, float value)
    {
        if (!Owner.IsValid()) return null;
        var buff = Buff.Create(Owner, source, key);
        if (buff.Data.isStackable)
        {
            if (m_Buffs.Count >= MAX_BUFF_COUNT) return null;
        }
        else
        {
            var before = GetBuff(buff.Data.group);
            // What lowers a stat is the stronger the lower it is.
            if (before is not null && MathF.Abs(before.GetValue()) > MathF.Abs(buff.GetValue())) return null;
            Replace(before, buff);
        }

        buff.InstanceId = GetNewInstanceId();
        buff.Duration = buff.RemainingTime = time;
        buff.Value = value;
        m_Buffs.Add(buff);
        buff.BeginBuff();
        BuffManager.Instance.AddBuff(buff);
        OnBuffAdded?.Invoke(buff);
        return buff;
    }

    public void MarkForRemove(long instanceId)
    {
        if (!IsMarkedForRemove(instanceId)) m_Removes.Add(instanceId);
    }

    public void RemoveBuff(string key)
    {
        foreach (var buff in m_Buffs)
            if (buff.Key == key) MarkForRemove(buff.InstanceId);
    }

    public void RemoveAll()
    {
        foreach (var buff in m_Buffs) MarkForRemove(buff.InstanceId);
        RemoveMarked();
        m_Buffs.Clear();
    }

    /// <summary>Those of its group that end with the next update end now, or they would take its effect with them.</summary>
    void Replace(Buff before, Buff buff)
    {
        for (var i = m_Buffs.Count - 1; i >= 0; i--)
        {
            var other = m_Buffs[i];
            if (other != before && (other.Data.group != buff.Data.group || !IsMarkedForRemove(other.InstanceId))) continue;
            buff.TakeOver(other);
            Remove(other.InstanceId);
        }
    }

    // By index: what ends may end others.
    void RemoveMarked()
    {
        for (var i = 0; i < m_Removes.Count; i++) Remove(m_Removes[i]);
        m_Removes.Clear();
    }

    void Remove(long instanceId)
    {
        if (!GetBuff(instanceId, out var buff)) return;
        buff.EndBuff();
        m_Buffs.Remove(buff);
        OnBuffRemoved?.Invoke(buff);
        BuffManager.Instance.RemoveBuff(buff);
    }
}
