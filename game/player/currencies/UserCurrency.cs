/*
 * Keeps two saved dictionaries by currency key, one of balances and one of recharge times. Start
 * has to run before the shortcut properties are read, since it adds missing records and then looks
 * the shortcuts up. Changes of a balance by key end in the Balance setter of CurrencyData, which
 * also books what came and went; a key without a record is passed over.
 */
using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>What the player owns of each currency. Rewards and purchases know the rules; here nothing is checked.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserCurrency : BaseUser, IDay
{
    [JsonProperty] internal readonly OrderedDictionary<string, CurrencyData> m_CurrencyDatas = [];
    [JsonProperty] readonly OrderedDictionary<string, DateTime> m_lastChargeTime = [];

    public IReadOnlyDictionary<string, CurrencyData> CurrencyDatas => m_CurrencyDatas;

    /// <summary>When those that grow by themselves last did; the first date of all for never.</summary>
    public IReadOnlyDictionary<string, DateTime> LastChargeTime => m_lastChargeTime;

    /// <summary>
    /// Found once in Start and not saved, so these are null until then; the eggs below are looked
    /// up at each call.
    /// </summary>
    public CurrencyData Gem { get; private set; }
    public CurrencyData Gold { get; private set; }
    public CurrencyData Energy { get; private set; }
    public CurrencyData MultiBattleToken { get; private set; }
    public CurrencyData FieldKey { get; private set; }

    public CurrencyData EggBasic => GetCurrencyData(CurrencyKey.Currency_Egg_Basic);
    public CurrencyData EggAdvanced => GetCurrencyData(CurrencyKey.Currency_Egg_Advanced);
    public CurrencyData EggPremium => GetCurrencyData(CurrencyKey.Currency_Egg_Premium);

    public override void Initialize()
    {
        // Start makes the records that the loop fills. The first amounts bypass the Balance
        // setter, so they don't count in Aggregate.
        Start();
        foreach (var currency in m_CurrencyDatas.Values) currency.Initialize();
    }

    /// <summary>A currency that the game has only now begins at 0.</summary>
    public override void Start()
    {
        foreach (var row in Table.Currency.Values)
            if (!m_CurrencyDatas.ContainsKey(row.Key)) m_CurrencyDatas.Add(row.Key, new CurrencyData(row.Key));
        foreach (var row in Table.CurrencyRecharge.Values) TryAddLastChargeTime(row.currencyKey);

        Gem = GetCurrencyData(CurrencyKey.Currency_Gem);
        Gold = GetCurrencyData(CurrencyKey.Currency_Gold);
        Energy = GetCurrencyData(CurrencyKey.Currency_Energy);
        MultiBattleToken = GetCurrencyData(CurrencyKey.Currency_MultiBattleToken);
        FieldKey = GetCurrencyData(CurrencyKey.Currency_FieldKey);
    }

    public void StartDay()
    {
        foreach (var currency in m_CurrencyDatas.Values) currency.OnStartDay();
    }

    /// <summary>Null for an unknown one.</summary>
    public CurrencyData GetCurrencyData(string currencyKey) => m_CurrencyDatas.GetValueOrDefault(currencyKey);

    public int GetValue(string key) => GetCurrencyData(key)?.Balance ?? 0;

    public void SetValue(string key, int value) => GetCurrencyData(key)?.Set(value);

    public void AddValue(string key, int value) => GetCurrencyData(key)?.Add(value);

    /// <summary>
    /// Doesn't stop at 0: taking 8 from 5 leaves -3 and books 8 as spent.
    /// </summary>
    public void SubValue(string key, int value) => GetCurrencyData(key)?.Sub(value);

    /// <summary>
    /// An unknown currency is never enough, even for a price of 0.
    /// </summary>
    public bool HasEnough(Price price) => GetCurrencyData(price.currencyKey) is { } currency && currency.Balance >= price.price;

    public void SetLastChargeTime(string currencyKey, DateTime chargeTime) => m_lastChargeTime[currencyKey] = chargeTime;

    /// <summary>
    /// A time from the save stays. A new entry lies so far back that the first recharge fills the
    /// currency up to its limit.
    /// </summary>
    public void TryAddLastChargeTime(string currencyKey) => m_lastChargeTime.TryAdd(currencyKey, DateTime.MinValue);
}
