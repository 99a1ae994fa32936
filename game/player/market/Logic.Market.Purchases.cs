public static partial class Logic
{
    // The screens take the price before they call these.
    public static partial class Market
    {
        /// <summary>It is open, and the goods are still there. Ask before the price is paid.</summary>
        public static bool CanPurchase(MarketSlot slot) => User.Market.IsOpened(slot) && !slot.IsSoldOut;

        public static void Purchase(MarketSlot data)
        {
            User.Market.Purchase(data);
            RewardManager.Instance.ClearRewards().AddReward(data.rewardData).Summary().Receive(RSN.Market, data.Key);
            SaveAndTell(LOG.FIRST.BUY_MARKET);
        }

        /// <summary>Opens the next place.</summary>
        public static void OnPurchaseSlot()
        {
            User.Market.OnPurchaseSlot();
            SaveAndTell(LOG.FIRST.BUY_MARKET_SLOT);
        }

        /// <summary>The wait for the next goods begins anew, too.</summary>
        public static void OnClickRestock()
        {
            User.Market.Restock();
            // Whoever paid for them is looking at them.
            User.Market.isNotification = false;
            NotificationBadge.Notify(BadgeType.ShopMarket);
            SaveAndTell(LOG.FIRST.BUY_MARKET_REROLL);
        }

        static void SaveAndTell(string firstTime)
        {
            User.Save();
            EventManager.UI.Send(EventName.Market.OnRefresh);
            LOG.FTUES.Send(firstTime);
        }
    }
}
