/*
 * Finds the row of a region by its number, through an index that OnInit builds.
 */
namespace KOL.Vantor.Table;

public partial class TableRegion
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(RegionCol.number);

    public TableRegionData GetData(int regionNumber) => GetIndexingData(regionNumber);
}
