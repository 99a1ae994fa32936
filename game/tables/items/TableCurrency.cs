namespace KOL.Vantor.Table;

public partial class TableCurrency
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(CurrencyCol.type);

    public List<TableCurrencyData> GetDatas(CurrencyType type) => GetIndexingList(type);
}

public partial class TableCurrencyData
{
    /// <summary>Where to get more of it. Null stands for a row that isn't there.</summary>
    public List<TableCurrencyLackData> TableCurrencyLackDatas => lacks.ConvertAll(Table.CurrencyLack.GetData);

    public Sprite GetIcon() => ResourceManager.GetSprite(icon);

    public string GetKey() => Key;
}
