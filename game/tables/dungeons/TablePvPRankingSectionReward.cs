/*
 * Adapts the name, reward and amount columns to IRewardSection.
 */
namespace KOL.Vantor.Table;

public partial class TablePvPRankingSectionRewardData : IRewardSection
{
    public string Name => name;

    public RewardData RewardData => RewardData.Create(reward, amount);
}
