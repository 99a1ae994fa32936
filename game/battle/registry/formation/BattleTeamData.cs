/// <summary>The units of a side by slot, and what changes the stats of them all.</summary>
public class BattleTeamData
{
    readonly Dictionary<int, UnitInfo> m_UnitInfos = [];
    StatModifiers<StatType> globals;

    public StatModifiers<StatType> Globals => globals;

    public IReadOnlyDictionary<int, UnitInfo> UnitInfos => m_UnitInfos;

    public BattleTeamData SetGlobal(StatModifiers<StatType> globals)
    {
        this.globals = globals;
        return this;
    }

    /// <summary>Into a free slot.</summary>
    public BattleTeamData Insert(int slot, UnitInfo info)
    {
        m_UnitInfos.Add(slot, info);
        return this;
    }

    public BattleTeamData Inserts(IReadOnlyList<SlotInfo> slotInfos)
    {
        foreach (var slot in slotInfos) Insert(slot.slotIndex, slot.unitInfo);
        return this;
    }

    public BattleTeamData Remove(int slot)
    {
        m_UnitInfos.Remove(slot);
        return this;
    }

    public BattleTeamData RemoveAll()
    {
        m_UnitInfos.Clear();
        return this;
    }

    /// <summary>-1 when no creature of this kind is there.</summary>
    public int FindSlotIndex(CreatureData creatureData)
    {
        foreach (var (slot, unit) in m_UnitInfos)
            if (unit.key == creatureData.Key) return slot;
        return -1;
    }

    /// <summary>Two units change slots, or one moves to a free one.</summary>
    public BattleTeamData Swap(int from, int to)
    {
        var hadFrom = m_UnitInfos.Remove(from, out var moving);
        var hadTo = m_UnitInfos.Remove(to, out var other);
        if (hadFrom) m_UnitInfos[to] = moving;
        if (hadTo) m_UnitInfos[from] = other;
        return this;
    }
}
