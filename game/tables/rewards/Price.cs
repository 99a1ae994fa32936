using KOL.Vantor.Table;

/// <summary>What something costs.</summary>
public struct Price(string currencyKey, int price)
{
    // Used again by each call of ToArray, so that it allocates nothing but its result. Only the main thread calls it.
    static readonly List<Price> s_CachedPrices = [];

    public string currencyKey = currencyKey;
    public int price = price;

    public Price(string currencyKey, float price) : this(currencyKey, WholeAmount.Of(price)) { }

    public static Price Free => new(CurrencyKey.Currency_Free, 0);

    /// <summary>The row of the currency, null when there is none.</summary>
    public readonly TableCurrencyData Data => Table.Currency.GetData(currencyKey);

    public readonly bool IsFree() => string.IsNullOrEmpty(currencyKey) ? price == 0 : currencyKey == CurrencyKey.Currency_Free;

    public static implicit operator int(Price price) => price.price;

    public static Price operator *(Price price, int mul) => new(price.currencyKey, price.price * mul);

    /// <summary>Pairs the two lists of a row. Amounts of 0 cost nothing and are left out.</summary>
    public static Price[] ToArray(IReadOnlyList<string> currencies, IReadOnlyList<int> prices)
    {
        s_CachedPrices.Clear();
        for (var i = 0; i < prices.Count; i++)
            if (prices[i] != 0) s_CachedPrices.Add(new Price(currencies[i], prices[i]));
        return [.. s_CachedPrices];
    }
}
