/*
 * Finds the row of a tribe through an index on its type.
 */
namespace KOL.Vantor.Table;

public partial class TableTribe
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(TribeCol.tribeType);

    public TableTribeData GetData(TribeType tribeType) => GetIndexingData(tribeType);
}
