namespace KOL.Vantor.Table;

public partial class TableDungeonRewardData
{
    /// <summary>How likely this row is drawn among those of its group.</summary>
    public float SumProbs => rewardProbs.Sum();
}
