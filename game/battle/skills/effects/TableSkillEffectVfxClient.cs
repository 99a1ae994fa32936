using KOL.Vantor.Table;

/// <summary>The groups of the filter by which lists of creatures are searched for what their skills do.</summary>
public enum UICreatureFilterType
{
    Buff = 0,
    Debuff = 1,
    Positive = 2,
    Negative = 3,
}

public class TableSkillEffectVfxClient : TableClient<TableSkillEffectVfx>
{
    readonly List<string>[] m_SkillEffects = [[], [], [], []];

    /// <summary>The names of the rows that the filter offers in this group.</summary>
    public IReadOnlyList<string> GetSkillEffectGroup(UICreatureFilterType filterType) => m_SkillEffects[(int)filterType];

    public override void OnInit()
    {
        foreach (var row in Table.Values)
            if (!row.isIgnoreFilter) m_SkillEffects[(int)GroupOf(row)].Add(row.Key);
    }

    static UICreatureFilterType GroupOf(TableSkillEffectVfxData row) => (row.effectType == SkillEffectType.Buff, row.isNegative) switch
    {
        (true, true) => UICreatureFilterType.Debuff,
        (true, false) => UICreatureFilterType.Buff,
        (false, true) => UICreatureFilterType.Negative,
        (false, false) => UICreatureFilterType.Positive,
    };
}

public class TableSkillEffectVfxDataClient : TableDataClient<TableSkillEffectVfxData>;
