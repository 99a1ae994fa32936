/// <summary>How much of an item the camp has made since the player last collected.</summary>
public class IdleRewardProduction
{
    public string key;
    public int amount;
    /// <summary>When the camp made the first one ever.</summary>
    public DateTime producedAt;

    public void AddAmount(int adder) => amount += adder;

    public void Reset() => amount = 0;

    public RewardData ToRewardData() => RewardData.Create(key, amount);
}
