using KOL.Vantor.Table;

/// <summary>What the player sees when a price can't be paid.</summary>
public enum PurchaseFailResponse
{
    None = 0,
    Toast = 1,
    Popup = 2,
}

public enum PurchaseResult
{
    Failure = 0,
    Success = 1,
}

/// <summary>Takes what things cost. What the player gets for it is given by the caller.</summary>
public partial class PurchaseManager : Vantor.Singleton<PurchaseManager>
{
    readonly Price[] m_CachedPrice = new Price[1];

    public static bool CanPurchase(Price price) => price.IsFree() || User.Currency.HasEnough(price);

    /// <summary>All of them together.</summary>
    public static bool CanPurchase(Price[] prices) => Array.TrueForAll(prices, price => CanPurchase(TotalOf(prices, price.currencyKey)));

    /// <summary>Pays, and then does what was paid for: <c>PurchaseManager.Buy(Price, RSN.AddCreatureSlot, "", AddRoom)</c>. A toast says what is missing.</summary>
    /// <param name="result">What is bought, for the records.</param>
    public static void Buy(Price price, RSN reason, string result, Action bought) => Buy([price], reason, result, bought);

    public static void Buy(Price[] prices, RSN reason, string result, Action bought) => Instance.Purchase(prices, reason, result, answer =>
    {
        if (answer == PurchaseResult.Success) bought();
    }, PurchaseFailResponse.Toast);

    public void Purchase(Price price, RSN reason, string result, Action<PurchaseResult> onPurchaseFinished, PurchaseFailResponse purchaseFailResponse)
    {
        m_CachedPrice[0] = price;
        Purchase(m_CachedPrice, reason, result, onPurchaseFinished, purchaseFailResponse);
    }

    /// <summary>All prices or none.</summary>
    /// <param name="result">What is bought, for the records.</param>
    public void Purchase(Price[] prices, RSN reason, string result, Action<PurchaseResult> onPurchaseFinished, PurchaseFailResponse purchaseFailResponse)
    {
        foreach (var price in prices)
        {
            if (CanPurchase(TotalOf(prices, price.currencyKey))) continue;
            ProcessFailResponse(price, purchaseFailResponse);
            onPurchaseFinished?.Invoke(PurchaseResult.Failure);
            return;
        }
        foreach (var price in prices)
        {
            Consume(price, reason, result);
            TopBarCurrencyTweenEvent.Trigger(price.currencyKey);
        }
        onPurchaseFinished?.Invoke(PurchaseResult.Success);
        // All others are written with the next save.
        if (prices.Length > 1 && prices[0].currencyKey != CurrencyKey.Currency_Gold) User.Save();
    }

    public void ProcessFailResponse(Price price, PurchaseFailResponse purchaseFailResponse)
    {
        if (purchaseFailResponse != PurchaseFailResponse.None) UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_2));
    }

    /// <summary>Without asking whether the player has it.</summary>
    public void Consume(Price price, RSN reason, string result)
    {
        if (price.IsFree()) return;
        User.Currency.SubValue(price.currencyKey, price.price);
        GameEvent.CurrencyChange(price.currencyKey);
        var item = Table.Item.GetConvertData(price.currencyKey).Key;
        EventManager.LogEvent.Send(EventName.LogCheckPoint.UseItem, LogEventListener.LogItemData.NewUse(item, reason, price.price, result));
        TaskManager.Instance.ReportSpendItem(item, price.currencyKey, price.price);
    }

    public void Consume(Price[] prices, RSN reason, string result)
    {
        foreach (var price in prices) Consume(price, reason, result);
    }

    /// <summary>Several prices may be in one currency.</summary>
    static Price TotalOf(Price[] prices, string currencyKey) => new(currencyKey, prices.Where(price => price.currencyKey == currencyKey).Sum(price => price.price));
}
