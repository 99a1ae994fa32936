using KOL.Vantor.Table;

/// <summary>A currency that can be fed to creatures.</summary>
public class GrowthCurrencyData(TableCurrencyData currencyData) : IGrowthScrollData
{
    public TableCurrencyData currencyData = currencyData;

    public string GetKey() => currencyData.Key;
}
