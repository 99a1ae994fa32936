using KOL.Vantor.Table;

public static partial class Logic
{
    public static partial class Dungeon
    {
        /// <summary>One draw: what a victory gives, or half the gold for those who tried.</summary>
        public static List<RewardData> GetRewardDatas(bool isVictory, IReadOnlyList<TableDungeonRewardData> rows)
        {
            var picked = PickDungeonRewardsInGroup(rows);
            if (isVictory) return picked.Where(row => row.rewardProbs.Exists(prob => prob > float.Epsilon)).Select(Draw).Where(RewardData.IsValid).ToList();
            return picked.Find(row => row.reward == ItemKey.Item_Gold) is { } gold ? [Draw(gold).Divide(2)] : [];
        }

        /// <summary>One row of each group. A group in which no row can be drawn gives none.</summary>
        public static List<TableDungeonRewardData> PickDungeonRewardsInGroup(IReadOnlyList<TableDungeonRewardData> rows) =>
            rows.GroupBy(row => row.groupTag).Select(group => group.Where(row => row.SumProbs > 0).ToList()).Where(group => group.Count > 0).Select(Pick).ToList();

        static TableDungeonRewardData Pick(List<TableDungeonRewardData> rows) => rows[UtilRandom.Range(rows.ConvertAll(row => row.SumProbs))];

        static RewardData Draw(TableDungeonRewardData row) => RewardData.Create(row.reward, row.rewardAmounts[UtilRandom.Range(row.rewardProbs)]);
    }
}
