public static partial class Logic
{
    // The screens take the price before they call these.
    public static partial class Market
    {
        public static void Purchase(MarketSlot data)
        {
            User.Market.Purchase(data);
            RewardManager.Instance.ClearRewards().AddReward(data.rewardData).Summary().Receive(RSN.Market, data.Key);
            SaveAndTell();
        }

        /// <summary>Opens the next place.</summary>
        public static void OnPurchaseSlot()
        {
            User.Market.OnPurchaseSlot();
            SaveAndTell();
        }

        /// <summary>The wait for the next goods begins anew, too.</summary>
        public static void OnClickRestock()
        {
            User.Market.Restock();
            SaveAndTell();
        }

        static void SaveAndTell()
        {
            User.Save();
            EventManager.UI.Send(EventName.Market.OnRefresh);
        }
    }
}
