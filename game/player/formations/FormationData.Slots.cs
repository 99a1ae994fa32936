public partial class FormationData
{
    public enum InsertResult
    {
        Failed = 0,
        Removed = 1,
        Placed = 2,
        Full = 3,
    }

    public bool IsEmpty(int slotIndex) => !m_SlotInfos.ContainsKey(slotIndex);
    public bool IsEmpty(string guid) => FindFirstSlotIndex(guid) < 0;
    public bool IsEmpty(SlotInfo slotInfo) => IsEmpty(slotInfo.unitInfo.guid);

    /// <summary>-1 when the creature has no place.</summary>
    public int FindFirstSlotIndex(string guid)
    {
        foreach (var (index, slot) in m_SlotInfos)
            if (slot.unitInfo.guid == guid) return index;
        return -1;
    }

    public int FindFirstSlotIndex(SlotInfo slotInfo) => FindFirstSlotIndex(slotInfo.unitInfo.guid);

    public int FindPlacedSlotIndex(string guid) => FindFirstSlotIndex(guid);

    /// <summary>-1 when all places are taken.</summary>
    public int FindFirstEmptySlotIndex()
    {
        for (var i = 0; i < MAX_SLOT; i++)
            if (IsEmpty(i)) return i;
        return -1;
    }

    /// <summary>Whoever stands there already stays.</summary>
    public void Place(int slotIndex, SlotInfo slotInfo)
    {
        if (!SlotInfo.IsNullOrEmpty(slotInfo)) m_SlotInfos.TryAdd(slotIndex, slotInfo);
    }

    public bool TryPlace(int slotIndex, SlotInfo slotInfo)
    {
        if (!IsEmpty(slotIndex)) return false;
        Place(slotIndex, slotInfo);
        return true;
    }

    public void Remove(int slotIndex) => m_SlotInfos.Remove(slotIndex);

    public void RemoveAll() => m_SlotInfos.Clear();

    /// <summary>Two creatures change places, or one moves to a free place.</summary>
    public void Swap(int from, int to)
    {
        if (from == to || !m_SlotInfos.TryGetValue(from, out var moving)) return;
        if (m_SlotInfos.TryGetValue(to, out var other))
        {
            m_SlotInfos[from] = other;
            other.UpdateSlotIndex(from);
        }
        m_SlotInfos[to] = moving;
        moving.UpdateSlotIndex(to);
        if (other is null) m_SlotInfos.Remove(from);
    }

    /// <summary>A creature that has a place leaves it; any other gets the first free one.</summary>
    public InsertResult TryInsert(UnitInfo unitInfo, out int slotIndex)
    {
        slotIndex = FindFirstSlotIndex(unitInfo.guid);
        if (slotIndex >= 0)
        {
            Remove(slotIndex);
            return InsertResult.Removed;
        }
        if (!HasAvailable()) return InsertResult.Full;
        slotIndex = FindFirstEmptySlotIndex();
        if (slotIndex < 0) return InsertResult.Failed;
        Place(slotIndex, new SlotInfo(slotIndex, unitInfo));
        return InsertResult.Placed;
    }

    /// <summary>Tells the screens what an insertion did.</summary>
    public void InsertDispatch(InsertResult result, CreatureData creatureData, int slotIndex)
    {
        switch (result)
        {
            case InsertResult.Failed or InsertResult.Full: UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_6)); break;
            case InsertResult.Removed: EventManager.Send("Formation.Remove", slotIndex); break;
            case InsertResult.Placed: EventManager.Send("Formation.Place", creatureData, slotIndex); break;
            default: throw new ArgumentOutOfRangeException(nameof(result), result, null);
        }
    }

    /// <summary>Takes over who stands where. The slots are shared from then on.</summary>
    public void Copy(FormationData other)
    {
        if (other == this) return;
        m_SlotInfos.Clear();
        foreach (var (index, slot) in other.m_SlotInfos) m_SlotInfos.Add(index, slot);
    }

    /// <summary>All creatures as they are now. Those that the player let go leave.</summary>
    public void UpdateSlotInfos(User user)
    {
        foreach (var (index, slot) in m_SlotInfos)
            // Removing while walking is allowed, and only adding would disturb the walk.
            if (user.UserCreature.GetCreatureData(slot.unitInfo.guid) is not { } creature) m_SlotInfos.Remove(index);
            else slot.SetUnitInfo(UnitInfo.Convert(creature) with { key = slot.unitInfo.key });
    }

    public void UpdateSlotInfo(CreatureData creatureData)
    {
        if (!m_SlotInfos.TryGetValue(FindFirstSlotIndex(creatureData.Guid), out var slot)) return;
        var now = slot.unitInfo;
        now.level = creatureData.Level.Level;
        now.rank = creatureData.RankUp.Level;
        now.ascend = creatureData.Ascend.Level;
        slot.SetUnitInfo(now);
    }
}
