// What a battle brings to the player and the team.
public static partial class Logic
{
    public static partial class Dungeon
    {
        /// <summary>Gives the rewards and the experience, and saves at once, so that neither stays without the other.</summary>
        public static AccountXpResult RecvPvERewards(IReadOnlyList<RewardData> rewardDatas, IPvEStageData pveStageData, IReadOnlyDictionary<int, SlotInfo> slotInfos, bool isVictory, bool isSuperRaid, RSN reason)
        {
            MultiBattle.GetMultiBattle()?.AddRewards(rewardDatas);
            RewardManager.Instance.ClearRewards().AddReward(rewardDatas).Receive(reason, pveStageData.Key);
            var tamer = RecvXp(slotInfos, pveStageData, isVictory, isSuperRaid);
            DataSyncManager.Instance.SynchronizeImmediately();
            return tamer;
        }

        /// <summary>Tamers learn from victories alone, creatures from some defeats too.</summary>
        public static AccountXpResult RecvXp(IReadOnlyDictionary<int, SlotInfo> slotInfos, IPvEStageData pveStageData, bool isVictory, bool isSuperRaid)
        {
            var tamer = isVictory ? Account.AddXp(pveStageData.playerExp * RaidFactor(isSuperRaid)) : AccountXpResult.Empty;
            var xp = GetUnitXp(pveStageData, isVictory, isSuperRaid);
            foreach (var slot in slotInfos.Values)
            {
                var creature = User.Creature.GetCreatureData(slot.unitInfo.guid);
                creature.Level.AddXp(xp);
                MultiBattle.GetMultiBattle()?.AddXp(slot.unitInfo.guid, xp);
                MultiBattle.GetMultiBattle()?.UpdateCreatureLevel(slot.unitInfo.guid, creature.Level.Level);
            }
            return tamer;
        }

        /// <summary>For each creature of the team.</summary>
        public static int GetUnitXp(IPvEStageData stage, bool isVictory, bool isSuperRaid) => GrowthUtility.LevelUp.ApplyExpBoost(stage.GetUnitXp(isVictory)) * RaidFactor(isSuperRaid);

        static int RaidFactor(bool isSuperRaid) => isSuperRaid ? 2 : 1;
    }
}
