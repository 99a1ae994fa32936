/*
 * Renews the market's goods once their time is up, and names its prices. OnRefreshMarket checks
 * the time through TryRestockProcess, which calls Restock when needed; the goods and the time
 * themselves live in User.Market.
 */
using KOL.Vantor.Table;

public static partial class Logic
{
    public static partial class Market
    {
        /// <summary>Now and then, while the player is in the field.</summary>
        public static void OnRefreshMarket()
        {
            TryRestockProcess();
            EventManager.UI.Send(EventName.Market.OnRefreshTimer);
        }

        public static void TryRestockProcess()
        {
            // Restocking moves resetAt ahead, so later calls do nothing until then. A resetAt of
            // DateTime.MinValue is long past and restocks at once.
            if (User.Market.GetResetRemainingTime() <= TimeSpan.Zero) Restock();
        }

        public static void Restock()
        {
            User.Market.Restock();
            NotificationBadge.Notify(BadgeType.ShopMarket);
            EventManager.UI.Send(EventName.Market.OnRefresh);
        }

        public static Price GetNormalTicketPrice() => new(CurrencyKey.Currency_Gold, Table.Define.MARKET_PRICE_NORMAL_TICKET);
        public static Price GetRareTicketPrice() => new(CurrencyKey.Currency_Gold, Table.Define.MARKET_PRICE_RARE_TICKET);
        public static Price GetRerollPrice() => new(CurrencyKey.Currency_Gem, Table.Define.MARKET_REROLL_PRICE_GEM);
        public static Price GetSlotOpenPrice(string slotKey) => Table.MarketSlot.GetData(slotKey).GetSlotOpenPrice();
    }
}
