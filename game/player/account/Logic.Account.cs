/*
 * Turns experience into tamer levels and pays for each rise. AddXp puts the amount on the open
 * save's account and hands at most one level to AddLevel, which holds the limit, sends the events
 * and gives the rewards. The account itself checks no limits, so growth should pass through here.
 */
using KOL.Vantor.Table;

public static partial class Logic
{
    /// <summary>How tamers grow.</summary>
    public static class Account
    {
        /// <summary>One level at the most; what is left over waits for the next experience. At the last level nothing more is gained.</summary>
        public static AccountXpResult AddXp(int amount)
        {
            var account = User.Account;
            var level = account.Level;
            if (!account.IsMaxLevel())
            {
                var before = account.Xp;
                account.AddExp(amount);
                // Sent before the cost is taken off, so the new value may exceed what the level
                // needs.
                EventManager.Send(EventName.Account.ExpUp, before, account.Xp);
                if (account.Xp >= account.ReuiqredXp)
                {
                    // Must come before AddLevel, since the cost is read from the row of the
                    // present level. With 140 of 100 needed, 40 remain.
                    account.AddExp(-account.ReuiqredXp);
                    AddLevel(1);
                }
            }
            return new AccountXpResult { deltaLevel = account.Level - level, previousLevel = level, currentLevel = account.Level };
        }

        /// <summary>Never beyond the last level.</summary>
        public static void AddLevel(int amount)
        {
            var account = User.Account;
            var before = account.Level;
            // At level 29 of 30, an amount of 3 adds 1.
            account.AddLevel(Math.Min(amount, account.MaxLevel - before));
            if (account.Level == before) return;
            EventManager.Send(EventName.Account.LevelUp, before, account.Level);
            EventManager.LogEvent.Send(EventName.LogCheckPoint.AccountLevelUp);
            // The level has risen by now, so this is the row of the level just reached.
            GiveRewards(account.TableTamerLevelData);
            NotificationBadge.Notify(BadgeType.TamerInfoProgressReward);
            NotificationBadge.Notify(BadgeType.ShopGroupProgress);
            TaskManager.Instance.ReportTamerLvUp(account.Level);
        }

        static void GiveRewards(TableTamerLevelData level) => RewardManager.Instance.ClearRewards()
            .AddReward(RewardData.Create(ItemKey.Item_Gem, level.rewardGem))
            .AddReward(RewardData.Create(ItemKey.Item_Energy, level.energyMax))
            .Receive(RSN.TamerLvUp, "")
            .Sync(SyncType.Immediately);
    }
}
