namespace KOL.Vantor.Table;

public partial class TableCreatureAscend
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(CreatureAscendCol.ascendLevel);

    public TableCreatureAscendData GetData(int ascendLv) => GetIndexingData(ascendLv);
}
