/*
 * Draws creatures from a gacha by weights that rise with the player's pity. Execute repeats
 * GachaInternal, which picks an item, then updates the counters in User.Gacha and reports the
 * draw. Each draw thus sees the pity left by the one before, even within a batch.
 */
using KOL.Vantor.Table;

public static partial class Logic
{
    /// <summary>Draws creatures. Whoever asks pays before and grants the rewards after.</summary>
    public static class Gacha
    {
        /// <summary>Called when a draw ends the wait for a group.</summary>
        public static readonly List<Action<GachaData, PityGroupData>> OnPityReseted = [];

        public static List<GachaResultData> Execute(string gachaKey, int count)
        {
            var results = new List<GachaResultData>(count);
            for (var i = 0; i < count; i++)
            {
                var reward = GachaInternal(gachaKey);
                // The index is asked before the caller grants anything, so a creature drawn twice
                // in one batch can be new both times.
                results.Add(new GachaResultData(reward, isNew: !User.CreatureIndex.Contains(reward.TypeKey)));
            }
            return results;
        }

        public static RewardData GachaInternal(string gachaKey)
        {
            var row = Table.Gacha.GetData(gachaKey);
            var gacha = User.Gacha.GetData(gachaKey);
            // The pick comes before the counters move, so this draw is weighted by earlier draws
            // alone.
            var item = PickTableItemData(row, out var group);
            gacha.Pity++;
            gacha.AddPityExclude(row.groups[group]);
            Count(gachaKey);
            TaskManager.Instance.ReportCreatureGacha(item.typeKey);
            return RewardData.Create(item.Key, 1);
        }

        /// <summary>First a group by its weight, then any of its items.</summary>
        public static TableItemData PickTableItemData(TableGachaData tableGachaData, out int selectedIndex)
        {
            // The weights stand in the order of the groups, so the index serves for both lists,
            // and GachaInternal uses it again to name the drawn group.
            selectedIndex = UtilRandom.Range(User.Gacha.GetData(tableGachaData.Key).GetProbs());
            var group = Table.ItemGroup.GetData(tableGachaData.groups[selectedIndex]);
            return Table.Item.GetData(UtilRandom.Range(group.rewards));
        }

        public static void OnGachaBasic() => User.Gacha.totalGachaBasic++;
        public static void OnGachaAdvanced() => User.Gacha.totalGachaAdvanced++;
        public static void OnGahcaPremium() => User.Gacha.totalGachaPremium++;

        static void Count(string gachaKey)
        {
            // Other gachas have no total here; their draws still count in their own GachaData.
            if (gachaKey == GachaKey.Gacha_Basic_1) OnGachaBasic();
            else if (gachaKey == GachaKey.Gacha_Advanced_1) OnGachaAdvanced();
            else if (gachaKey == GachaKey.Gacha_Premium_1) OnGahcaPremium();
        }
    }
}
