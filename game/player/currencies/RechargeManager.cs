using KOL.Vantor.Table;

/// <summary>Some currencies, such as energy, grow by themselves, also while the player is away.</summary>
public class RechargeManager : Vantor.MonoSingleton<RechargeManager>
{
    public readonly struct RechargeData(TableCurrencyRechargeData row)
    {
        public readonly TableCurrencyData Data = Table.Currency.GetData(row.currencyKey);
        public readonly string currencyKey = row.currencyKey;

        /// <summary>Seconds for one more.</summary>
        public readonly double chargeTerm = row.chargeTime;

        public int CurrencyBalance => User.Currency.GetValue(currencyKey);

        /// <summary>That of energy, whatever grows.</summary>
        public int MaxAmount => User.Account.MaxEnergy;

        public DateTime GetLastChargeTime() => User.Currency.LastChargeTime[currencyKey];

        public void SetChargeTime(DateTime time) => User.Currency.SetLastChargeTime(currencyKey, time);

        public double DiffSecond() => (FixedDateTime.UtcNow - GetLastChargeTime()).TotalSeconds;

        public void AddValue(int amount) => RewardManager.Instance.ClearRewards()
            .AddReward(RewardData.Create(Table.Item.GetConvertData(currencyKey).Key, amount))
            .Receive(RSN.Charge, "").Sync(SyncType.Deferred);
    }

    readonly List<RechargeData> rechargeData = [];

    /// <summary>As long as the lobby is there.</summary>
    public bool CanUpdate { get; private set; }

    /// <summary>Off, no widget hears of the player.</summary>
    public static bool EventSystemEnabled { set => CanvasInput.Enabled = value; }

    public void Initialize()
    {
        CanUpdate = true;
        rechargeData.Clear();
        foreach (var row in Table.CurrencyRecharge.Values) rechargeData.Add(new RechargeData(row));
    }

    public void Release()
    {
        CanUpdate = false;
        rechargeData.Clear();
    }

    public void OnRecharge()
    {
        foreach (var target in rechargeData) OnRecharge(target);
    }

    /// <summary>The part of a term that has passed counts for the next one. Time at the limit is lost.</summary>
    public static void OnRecharge(in RechargeData target)
    {
        var elapsed = target.DiffSecond();
        if (elapsed < target.chargeTerm) return;
        var missing = target.MaxAmount - target.CurrencyBalance;
        if (missing <= 0)
        {
            target.SetChargeTime(FixedDateTime.UtcNow);
            return;
        }
        target.AddValue((int)Math.Min(Math.Floor(elapsed / target.chargeTerm), missing));
        target.SetChargeTime(FixedDateTime.UtcNow.AddSeconds(-(elapsed % target.chargeTerm)));
    }

    protected override void EachFrame() => OnRecharge();

    protected override void WhenPaused(bool paused)
    {
        if (!CanUpdate) return;
        EventSystemEnabled = !paused;
        if (!paused) OnRecharge();
    }
}
