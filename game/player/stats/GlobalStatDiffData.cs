using KOL.Vantor.Table;

/// <summary>A stat of all creatures before and after a change. The key is its row.</summary>
public class GlobalStatDiffData(string key) : BaseData<string>(key)
{
    public float PrevValue;
    public float CurrValue;

    public TableGlobalStatData Data => Table.GlobalStat.GetData(Key);
}
