/// <summary>A line in a list of prizes: who gets what.</summary>
public interface IRewardSection
{
    /// <summary>The key of a text.</summary>
    string Name { get; }

    RewardData RewardData { get; }
}
