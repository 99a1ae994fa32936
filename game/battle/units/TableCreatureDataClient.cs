using KOL.Vantor.Table;

/// <summary>Knows what the skills of a creature show of themselves, for the filters of lists.</summary>
public class TableCreatureDataClient : TableDataClient<TableCreatureData>
{
    public HashSet<string> skillEffectVfxKeys { get; } = [];

    public override void OnInit()
    {
        foreach (var skill in Data.TableSkillDatas)
            foreach (var action in skill.actions)
                skillEffectVfxKeys.UnionWith(Table.SkillAction.GetData(action).GetSkillVfxKeys());
    }
}

public class TableCreatureClient : TableClient<TableCreature>;
