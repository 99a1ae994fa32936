using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>A quest and how far the player is.</summary>
public class QuestData(string key) : BaseData(key), IComparable<QuestData>, ITaskUserData
{
    public int Current;
    /// <summary>How often the reward was taken.</summary>
    public int Count;

    [JsonIgnore] public TableQuestData TableQuestData => Table.Quest.GetData(Key);
    [JsonIgnore] public int Destination => TableQuestData.destination;
    /// <summary>1 when it is done.</summary>
    [JsonIgnore] public float Progress => (float)Current / Destination;
    /// <summary>It looks at what the player has, not at what the player does.</summary>
    [JsonIgnore] public bool IsStatic => TableQuestData.countingType == CountingType.Static;

    public bool IsClear() => Current >= Destination;

    public virtual bool IsClaimed() => Count > 0;

    public virtual bool IsClearAndNotClaimed() => IsClear() && !IsClaimed();

    public virtual void Accept(TaskData taskData)
    {
        var row = TableQuestData;
        if (row.countingType == CountingType.Static) Current = taskData.value;
        else Current += row.progressingType == TaskProgressingType.OnlyOne ? 1 : taskData.value;
        Current = Math.Min(Current, row.destination);
    }

    public virtual void OnClaim() => Count++;

    /// <summary>For developers.</summary>
    public void SetClear() => Current = Destination;

    public virtual int GetCurrent() => Current;

    public virtual void Reset() => Current = Count = 0;

    /// <summary>First those with a reward to take, last those whose reward was taken.</summary>
    public virtual int CompareTo(QuestData rhs)
    {
        var order = rhs.IsClearAndNotClaimed().CompareTo(IsClearAndNotClaimed());
        if (order == 0) order = IsClaimed().CompareTo(rhs.IsClaimed());
        return order != 0 ? order : string.Compare(Key, rhs.Key, StringComparison.InvariantCulture);
    }
}
