using KOL.Vantor.Table;

/// <summary>A stat before and after a change.</summary>
public struct StatDiffData(StatType key, float prev, float curr)
{
    public StatType key = key;
    public float prev = prev;
    public float curr = curr;

    public readonly TableStatData Data => Table.Stat.GetData(key);
}
