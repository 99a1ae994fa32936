/*
 * Finds a creature's base stats by stat group and ascension, and turns the row into a BaseStat.
 */
namespace KOL.Vantor.Table;

public partial class TableCreatureStat
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(CreatureStatCol.groupKey, CreatureStatCol.ascend);

    public TableCreatureStatData GetData(string groupKey, int ascend) => GetIndexingData(groupKey, ascend);

    public List<TableCreatureStatData> GetDatas(string groupKey) => GetIndexingList(groupKey);

    public BaseStat GetBaseStat(string groupKey, int ascend) => CreateBaseStat(GetData(groupKey, ascend));

    /// <summary>
    /// Arguments go by position, so their order must match the constructor's. The last two have no
    /// column and are 0. A null row throws.
    /// </summary>
    public BaseStat CreateBaseStat(TableCreatureStatData data) => new(
        data.attackDamage, data.healthPoint, data.defense, data.attackSpeed, data.skillChargeSpeed,
        data.criticalChance, data.criticalDamage, data.Resistance, data.Accuracy, data.attackRange,
        data.moveSpeed, data.evadeChance, data.precision, 0, 0);
}
