public static partial class Logic
{
    public static partial class Shop
    {
        static readonly Dictionary<ShopType, bool> m_ShopNoti = Enum.GetValues<ShopType>().ToDictionary(type => type, _ => false);

        /// <summary>Whether something on this shelf calls for the player, as of the last look.</summary>
        public static bool IsNotification(ShopType shopType) => m_ShopNoti[shopType];

        public static bool HasFreeClaimableProdcut(ShopType shopType) =>
            User.Shop.Select(shopType, ShopSubType.None, ShopSortType.None).Exists(product => product.CanPurchase() && product.IsFree);

        public static void RefreshShopFreeNotify(ShopType shopType)
        {
            var isFree = HasFreeClaimableProdcut(shopType);
            if (m_ShopNoti[shopType] == isFree) return;
            m_ShopNoti[shopType] = isFree;
            NotificationBadge.Notify(BadgeType.ShopGroupPacks);
        }

        /// <summary>Whether a pack that the player has bought has a reward ready.</summary>
        public static bool CheckProgressPackageNotify()
        {
            var packs = User.Shop.ProgressPack;
            var isReady = User.Shop.Select(ShopType.Progress, ShopSubType.None, ShopSortType.None)
                .Exists(product => packs.HasReceivableReward(product.TableShopData.progressPackGroupKey));
            var wasReady = m_ShopNoti[ShopType.Progress];
            m_ShopNoti[ShopType.Progress] = isReady;
            if (wasReady && !isReady) NotificationBadge.Notify(BadgeType.ShopGroupProgress);
            return isReady;
        }

        /// <summary>Gives a product that has been paid for. Counted first: the mail saves, and a save with the goods alone would sell them once more.</summary>
        public static void Purchase(ShopData shopData)
        {
            User.Shop.OnPurchased(shopData);
            ClaimRewardProcess(shopData);
            User.Save();
            NotificationBadge.NotifyAll();
            EventManager.UI.Send(EventName.Shop.OnRefresh);
            EventManager.LogEvent.Send(EventName.LogCheckPoint.ShopPurchase, shopData.Key);
        }

        /// <summary>At once, by mail, or step by step as a pack.</summary>
        public static void ClaimRewardProcess(ShopData shopData)
        {
            var row = shopData.TableShopData;
            switch (row.shopRewardClaimType)
            {
                case ShopRewardClaimType.Mail:
                    RewardManager.Instance.ClearRewards().AddReward(row.Rewards)
                        .Summary(Localize.Get(LocalizeKey.Localize_Common_Purchased), Localize.Get(LocalizeKey.Localize_Common_RewardToMail))
                        .ReceiveMail(MailType.ShopPurchase, RSN.Shop, row.Key);
                    NotificationBadge.Notify(BadgeType.Mail);
                    break;
                case ShopRewardClaimType.Direct: RewardManager.Instance.ClearRewards().AddReward(row.Rewards).Summary().Receive(RSN.Shop, row.Key); break;
                case ShopRewardClaimType.ProgressPack: User.Shop.ProgressPack.Purchase(shopData); break;
                default: throw new ArgumentOutOfRangeException(nameof(shopData), row.shopRewardClaimType, $"{row.Key} can't be given that way.");
            }
        }

        /// <summary>Gives energy that has been paid for.</summary>
        public static void PurchaseEnergy(RewardData rewardData, int count, bool showSummary)
        {
            var rewards = RewardManager.Instance.ClearRewards().AddReward(rewardData);
            if (showSummary) rewards.Summary();
            rewards.Receive(RSN.BuySubCurrency, "").Sync(SyncType.Immediately);
            User.Save();
        }
    }
}
