using System.Globalization;
using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>The draws of one gacha. The longer a group isn't drawn, the likelier it gets.</summary>
public class GachaData(string key) : BaseData<string>(key)
{
    // Used again by each call of GetProbs, so that it allocates nothing but its result.
    static readonly Dictionary<string, int> s_BiasMap = [];

    [JsonProperty] readonly Dictionary<string, PityGroupData> m_PityGroupDatas = [];

    /// <summary>All draws.</summary>
    public int Pity;

    [JsonIgnore] public TableGachaData TableGachaData => Table.Gacha.GetData(Key);

    public void Start()
    {
        foreach (var group in TableGachaData.pityGroups) m_PityGroupDatas.TryAdd(group, new PityGroupData(group));
    }

    public PityGroupData GetPityGroupData(string itemGroup) => m_PityGroupDatas[itemGroup];

    /// <summary>The weights of the groups as they are now.</summary>
    public List<int> GetProbs()
    {
        s_BiasMap.Clear();
        foreach (var (group, waiting) in m_PityGroupDatas)
            if (TableGachaData.PityInfos.TryGetValue(group, out var info)) s_BiasMap[group] = Math.Max(0, waiting.Pity - info.count) * info.rateBonus;
        return TableGachaData.GetProbs(s_BiasMap);
    }

    /// <summary>After a draw: all groups wait longer, but for the drawn one.</summary>
    public void AddPityExclude(string excludeItemGroup)
    {
        foreach (var waiting in m_PityGroupDatas.Values)
        {
            waiting.AddPity();
            if (waiting.Key != excludeItemGroup) continue;
            foreach (var callback in Logic.Gacha.OnPityReseted) callback(this, waiting);
            waiting.ResetPity();
        }
    }

    public string ToProbString() => string.Join('\n', TableGachaData.groups.Zip(GetProbs(), (group, weight) =>
        string.Format(CultureInfo.InvariantCulture, "{0}: {1}%", group, weight / 100.0)));

    public string ToPityString() => string.Join('\n', m_PityGroupDatas.Values.Select(group =>
        string.Format(CultureInfo.InvariantCulture, "{0}: {1} ({2}/{3}) [{4:0.##}]", group.Key, group.Pity, group.ResetCount, group.TotalCount, (float)group.ResetCount / group.TotalCount)));

    public override string ToString() => $"{ToProbString()}\n--------\n{ToPityString()}";
}
