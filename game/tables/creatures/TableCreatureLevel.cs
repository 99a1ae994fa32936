/*
 * Finds the row of a creature level through an index on level.
 */
namespace KOL.Vantor.Table;

public partial class TableCreatureLevel
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(CreatureLevelCol.level);

    public TableCreatureLevelData GetData(int level) => GetIndexingData(level);
}
