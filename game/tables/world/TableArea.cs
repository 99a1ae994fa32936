/*
 * Finds areas through an index of region number and area number. The region comes first, so it can
 * also be asked for alone to list its areas.
 */
namespace KOL.Vantor.Table;

public partial class TableArea
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(AreaCol.regionNumber, AreaCol.areaNumber);

    public TableAreaData GetData(int regionNumber, int areaNumber) => GetIndexingData(regionNumber, areaNumber);

    public List<TableAreaData> GetDatas(int regionNumber) => GetIndexingList(regionNumber);
}
