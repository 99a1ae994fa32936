using KOL.Vantor.Table;

public static partial class Logic
{
    // What the shop has for the player: offers come, are filled up again, and go.
    public static partial class Shop
    {
        // Used again by each of the queries below: what one returns is good until the next.
        static readonly List<ShopData> m_QueryCache = [];
        static readonly List<ShopData> m_ExpireReserved = [];

        /// <summary>The best offers first.</summary>
        public static readonly Comparison<ShopData> OfferOrderDescendingComparer = (a, b) => b.TableShopOfferData.offerOrder.CompareTo(a.TableShopOfferData.offerOrder);

        /// <summary>Twice a second while the player is on a field.</summary>
        public static void OnRefreshPerSecond()
        {
            RefreshShopDatas();
            EventManager.UI.Send(EventName.Shop.OnRefreshTimer);
            RefreshShopFreeNotify(ShopType.Package);
        }

        public static void RefreshShopDatas()
        {
            var changes = 0;
            foreach (var product in User.Shop.Products)
            {
                if (TryRecharge(product)) changes++;
                if (TryExpire(product)) changes++;
            }
            foreach (var product in m_ExpireReserved) User.Shop.Expire(product);
            m_ExpireReserved.Clear();
            if (changes > 0) EventManager.UI.Send(EventName.Shop.OnRefresh);
        }

        public static bool TryRecharge(ShopData shopData)
        {
            if (!shopData.ShouldRecharge()) return false;
            shopData.OnRecharge(shopData.TableShopOfferData.GetLastRechargeTime());
            return true;
        }

        public static bool TryExpire(ShopData shopData)
        {
            if (!shopData.ShouldExpire()) return false;
            ReserveExpire(shopData);
            return true;
        }

        /// <summary>It goes at the end of the next refresh.</summary>
        public static void ReserveExpire(ShopData shopData) => m_ExpireReserved.Add(shopData);

        public static void ExpireOnFlashDeal(ShopData shopData) => ReserveExpire(shopData);

        /// <summary>Offers that everybody has.</summary>
        public static void StockProcessOnInitialize()
        {
            foreach (var offer in Table.ShopOffer.GetDatas(ShopStockType.Initialize) ?? []) TryStockProcess(offer);
        }

        /// <summary>The surprise of the day.</summary>
        public static void StockProcessOnStartDailyRandom()
        {
            if (Table.ShopOffer.GetDatas(ShopStockType.DailyRandom) is { Count: > 0 } offers) TryStockProcess(UtilRandom.Range(offers));
        }

        public static void StockProcessOnTrigger(TableShopOfferData offer) => TryStockProcess(offer);

        /// <summary>Once at a time, after the pause that the offer makes, and not when its time is over already.</summary>
        public static void TryStockProcess(TableShopOfferData offer)
        {
            if (User.Shop.GetProductByOfferKey(offer.Key) is not null || !User.Shop.StockData.IsStockable(offer.Key)) return;
            var stockAt = offer.GetStockTime();
            if (offer.IsTimeOut(stockAt, FixedDateTime.UtcNow) || GetProductForTier(offer.Key) is not { } row) return;
            User.Shop.Stock(row.Key, stockAt);
            EventManager.UI.Send(EventName.Shop.OnRefresh);
        }

        /// <summary>The variant that is as expensive as what the player buys; else the next dearer one, else the next cheaper one.</summary>
        public static TableShopData GetProductForTier(string offerKey)
        {
            var tier = User.Shop.PST.Tier;
            var rows = Table.Shop.GetOfferGroup(offerKey);
            return rows?.Where(row => row.psTier >= tier).MinBy(row => row.psTier) ?? rows?.MaxBy(row => row.psTier);
        }

        /// <summary>For developers: brings an offer now, whatever stands against it.</summary>
        public static void ForceStock(string offerKey)
        {
            if (Table.ShopOffer.Get(offerKey) is not { } offer) return;
            if (User.Shop.GetProductByOfferKey(offerKey) is { } old) User.Shop.Expire(old);
            if (GetProductForTier(offerKey) is { } row) User.Shop.Stock(row.Key, offer.GetStockTime());
            if (User.Shop.GetProductByOfferKey(offerKey) is not { } product) return;
            if (product.TableShopData.type is ShopType.Progress or ShopType.Limited or ShopType.Flash) PackageManager.Instance.Offer(product);
            product.totalOfferCount += 10;
            EventManager.UI.Send(EventName.Shop.OnRefresh);
        }

        /// <summary>Products with a button of their own in the lobby.</summary>
        public static ShopData[] GetShortcutableDatas()
        {
            Collect(static product => product.CanPurchase() && product.IsOnSale && product.TableShopOfferData.HasShortCut);
            return [.. m_QueryCache];
        }

        /// <summary>What popups may praise now, the best first.</summary>
        public static List<ShopData> GetOffableShopDatas()
        {
            Collect(static product => product.CanPurchase() && product.IsPassedOfferDelay && product.IsLeftSessionOfferCount);
            m_QueryCache.Sort(OfferOrderDescendingComparer);
            return m_QueryCache;
        }

        static void Collect(Predicate<ShopData> filter)
        {
            m_QueryCache.Clear();
            foreach (var product in User.Shop.Products)
                if (filter(product)) m_QueryCache.Add(product);
        }
    }
}
