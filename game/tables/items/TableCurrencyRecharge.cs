namespace KOL.Vantor.Table;

public partial class TableCurrencyRecharge
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(CurrencyRechargeCol.currencyKey);

    /// <summary>Null for a currency that doesn't grow by itself.</summary>
    public TableCurrencyRechargeData GetRechargeData(string currencyKey) => GetIndexingData(currencyKey);
}
