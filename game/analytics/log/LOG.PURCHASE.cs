public static partial class LOG
{
    /// <summary>The way of a purchase for real money. The reason tells how the player came to the offer.</summary>
    public static class PURCHASE
    {
        /// <summary>
        /// An offer that isn't for real money returns before the impression is counted, so neither
        /// the property nor the event sees it.
        /// </summary>
        public static void Send_Impression(string shopKey, string reason)
        {
            if (!IsForMoney(shopKey)) return;
            USER_PROPERTY.IMPRESSION_COUNT();
            Send(EventName.LogCheckPoint.PurchaseImpresssion, shopKey, reason);
        }

        /// <summary>
        /// This and the next two differ only in the event's name, and unlike an impression they
        /// touch no user property here.
        /// </summary>
        public static void Send_PurcahseTry(string shopKey, string reason) => SendIfForMoney(EventName.LogCheckPoint.PurchaseTry, shopKey, reason);
        public static void Send_PurchaseSuccess(string shopKey, string reason) => SendIfForMoney(EventName.LogCheckPoint.PurchaseSuccess, shopKey, reason);
        public static void Send_PurchaseFail(string shopKey, string reason) => SendIfForMoney(EventName.LogCheckPoint.PurchaseFail, shopKey, reason);

        /// <summary>
        /// Does nothing for other products, so callers needn't ask first what kind of product it
        /// is.
        /// </summary>
        static void SendIfForMoney(string message, string shopKey, string reason)
        {
            if (IsForMoney(shopKey)) Send(message, shopKey, reason);
        }

        static void Send(string message, string shopKey, string reason) => EventManager.LogEvent.Send(message, shopKey, reason);

        /// <summary>
        /// The shop table decides, not the caller.
        /// </summary>
        static bool IsForMoney(string shopKey) => Table.Shop.GetData(shopKey).IsInAppPurchasesProduct();
    }
}
