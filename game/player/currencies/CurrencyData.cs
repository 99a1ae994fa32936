using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>What the player has of a currency, and how much of it ever came and went.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class CurrencyData(string key) : BaseData(key)
{
    [JsonProperty] int m_Balance;

    [JsonProperty] public int Aggregate { get; private set; }
    [JsonProperty] public int Spending { get; private set; }
    [JsonProperty] public override string Key { get; set; } = key;

    /// <summary>Before the last change, from where displays count on.</summary>
    public int PreviousBalance { get; private set; }
    /// <summary>Since the day or the game began.</summary>
    public int DailySpending { get; private set; }

    public TableCurrencyData Data => Table.Currency.GetData(Key);

    public int Delta => m_Balance - PreviousBalance;

    public int Balance
    {
        get => m_Balance;
        set
        {
            PreviousBalance = m_Balance;
            m_Balance = value;
            if (Delta > 0) Aggregate = Sum(Aggregate, Delta);
            if (Delta >= 0) return;
            Spending = Sum(Spending, -Delta);
            DailySpending = Sum(DailySpending, -Delta);
        }
    }

    public static implicit operator int(CurrencyData currency) => currency.m_Balance;

    public void Initialize() => m_Balance = Data.initialAmount;

    /// <summary>Some currencies are filled up each day.</summary>
    public void OnStartDay()
    {
        if (m_Balance < Data.dailyAmount) Balance = Data.dailyAmount;
        DailySpending = 0;
    }

    public void Set(int v) => Balance = v;
    /// <summary>What doesn't fit any more is lost.</summary>
    public void Add(int v) => Balance = Sum(m_Balance, v);
    public void Sub(int v) => Balance -= v;
    public void Mul(int v) => Balance *= v;
    public void Div(int v) => Balance = v == 0 ? 0 : Balance / v;

    public int GetBalance() => m_Balance;
    public int GetSpending() => Spending;
    public int GetPreviousBalance() => PreviousBalance;
    public void ClearPrevious() => PreviousBalance = m_Balance;

    static int Sum(int a, int b) => (int)Math.Clamp((long)a + b, int.MinValue, int.MaxValue);
}
