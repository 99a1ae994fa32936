using BillingService;

// Products of the shop. Logic.Shop.Purchase gives what has been paid for.
public partial class PurchaseManager
{
    public void Purchase(ShopData shopData, Action<PurchaseResult> onPurchaseFinished)
    {
        var row = shopData.TableShopData;
        if (!shopData.CanPurchase() || User.Shop.ProgressPack.HasPackage(row.progressPackGroupKey)) Refuse(LocalizeKey.Localize_ShopEmpty_0, onPurchaseFinished);
        else if (row.IsInAppPurchasesProduct()) PurchaseInApp(row.iap, row.Key, onPurchaseFinished);
        else Purchase(row.Price, RSN.Shop, row.Key, onPurchaseFinished, PurchaseFailResponse.Toast);
    }

    /// <summary>For real money. The store may take its time, and nothing else can be pressed until it answers.</summary>
    public void PurchaseInApp(string inAppPurchasesKey, string shopKey, Action<PurchaseResult> onPurchaseFinished)
    {
        // What is paid now could not be saved, and would be lost.
        if (DataManager.IsLockSaveData)
        {
            Refuse(LocalizeKey.Localize_ShopPayment_Failed, onPurchaseFinished);
            return;
        }
        SystemGUI.BeginTransaction();
        BillingManager.Instance.OnPurchase(inAppPurchasesKey, shopKey, (result, product) =>
        {
            SystemGUI.EndTranscation();
            if (result == BillingResult.Failed)
            {
                Refuse(LocalizeKey.Localize_ShopPayment_Failed, onPurchaseFinished);
                return;
            }
            User.Account.totalMoneySpent += product?.Metadata?.LocalizedPrice ?? 0;
            onPurchaseFinished?.Invoke(PurchaseResult.Success);
        });
    }

    static void Refuse(string toast, Action<PurchaseResult> onPurchaseFinished)
    {
        UIToast.Show(Localize.Get(toast));
        onPurchaseFinished?.Invoke(PurchaseResult.Failure);
    }
}
