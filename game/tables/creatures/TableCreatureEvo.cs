namespace KOL.Vantor.Table;

public partial class TableCreatureEvo
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(CreatureEvoCol.creatureKey);

    /// <summary>The forms of a creature, the first one first.</summary>
    public List<TableCreatureEvoData> GetDatas(string creatureKey) => GetIndexingList(creatureKey);

    /// <summary>Steps count from 1; behind the last one the last form stays.</summary>
    public TableCreatureEvoData GetDataByEvoStep(string creatureKey, int evoStep)
    {
        var forms = GetDatas(creatureKey);
        return forms is null or [] || evoStep < 1 ? null : forms[Math.Min(evoStep, forms.Count) - 1];
    }

    /// <summary>The form that a creature has after so many ascensions.</summary>
    public TableCreatureEvoData GetDataByAscend(string creatureKey, int ascend) =>
        Table.CreatureAscend.GetData(ascend) is { } row ? GetDataByEvoStep(creatureKey, row.evoStep) : null;
}

public partial class TableCreatureEvoData
{
    public bool IsMaxEvo => Table.CreatureEvo.GetDatas(creatureKey).Count == evoStep;

    public Sprite GetIcon() => ResourceManager.GetSprite(icon);
}
