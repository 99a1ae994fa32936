using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>How long a group of items has been waited for.</summary>
public class PityGroupData(string key) : BaseData<string>(key)
{
    /// <summary>All draws.</summary>
    public int TotalCount;
    /// <summary>Those that drew it.</summary>
    public int ResetCount;
    /// <summary>Those since then.</summary>
    public int Pity;

    [JsonIgnore] public TableItemGroupData TableItemGroupData => Table.ItemGroup.GetData(Key);

    public void AddPity()
    {
        TotalCount++;
        Pity++;
    }

    public void ResetPity()
    {
        ResetCount++;
        Pity = 0;
    }
}
