/*
 * Finds the row of a global stat through an index on stat.
 */
namespace KOL.Vantor.Table;

public partial class TableGlobalStat
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(GlobalStatCol.stat);

    public TableGlobalStatData GetData(GlobalStat statType) => GetIndexingData(statType);
}
