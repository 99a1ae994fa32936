public static class UIPopupUtility
{
    /// <summary>Sells energy to whoever ran short of it.</summary>
    /// <param name="callback">Once for each purchase.</param>
    public static void OpenPurchasePopup(UIPurchaseEnergyPopup.SubstitutePurchaseHandler callback) =>
        UIPopupManager.Instance.OpenPopup<UIPurchaseEnergyPopup>().SetPurchaseCallback(callback);
}
