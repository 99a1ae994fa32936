/// <summary>Is what it is, opened or not.</summary>
public class StaticRewardData : RewardData
{
    internal StaticRewardData() { }

    public StaticRewardData(string key, int amount) : base(key, amount) { }

    /// <summary>
    /// An empty key takes the constructor that skips RequireItem; Copy then carries over the
    /// amount, which that constructor doesn't set.
    /// </summary>
    public override RewardData Clone() => string.IsNullOrEmpty(Key) ? Copy(new()) : Copy(new(Key, Amount));

    RewardData Copy(StaticRewardData copy) => copy.AsOpenAs(this).Set(Amount);
}
