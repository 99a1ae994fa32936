/*
 * Finds the row of a shop section by its shop type, through an index that OnInit builds.
 */
namespace KOL.Vantor.Table;

public partial class TableShopSection
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(ShopSectionCol.type);

    public TableShopSectionData GetData(ShopType shopType) => GetIndexingData(shopType);
}
