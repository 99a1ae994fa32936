namespace KOL.Vantor.Table;

public partial class TableTamerLevelProgressRewardData
{
    /// <summary>A new one on each call.</summary>
    public RewardData RewardData => RewardData.Create(itemKey, itemCount);
}
