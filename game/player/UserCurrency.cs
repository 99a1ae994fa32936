/// <summary>What the player owns of each currency.</summary>
public class UserCurrency
{
    readonly Dictionary<string, CurrencyData> m_CurrencyDatas = [];

    /// <summary>Null for one that the player never had.</summary>
    public CurrencyData GetCurrencyData(string currencyKey) => m_CurrencyDatas.GetValueOrDefault(currencyKey);

    public int GetValue(string key) => GetCurrencyData(key)?.Balance ?? 0;

    public void AddValue(string key, int value)
    {
        if (!m_CurrencyDatas.TryGetValue(key, out var currency)) m_CurrencyDatas.Add(key, currency = new CurrencyData(key));
        currency.Balance += value;
    }
}

public class CurrencyData(string key) : BaseData(key)
{
    public int Balance { get; set; }
}
