/*
 * Indexes the market by tier in OnInit, which must run before GetData looks there.
 */
namespace KOL.Vantor.Table;

public partial class TableMarket
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(MarketCol.tier);

    public TableMarketData GetData(int tier) => GetIndexingData(tier);
}
