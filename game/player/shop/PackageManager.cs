using KOL.Vantor.Table;

/// <summary>Brings offers to the shop, and praises one after a popup has closed and the moment suits.</summary>
public class PackageManager : Vantor.MonoSingleton<PackageManager>
{
    const double OFFER_GLOBAL_COOLTIME = 60;
    const float SecondsAfterPopup = 1;

    DateTime m_LastOfferedAt = DateTime.MinValue;
    ShopData m_LastOfferProduct;
    Routine m_Waiting;

    public void Initialize()
    {
        GameEvent.OnPopupClosed += OnPopupClosed;
        TimeManager.OnDayChanged += OnDayChanged;
        // What is over makes room for what comes. The program may have ended before the popup of an offer that was bought.
        foreach (var product in User.Shop.Products)
            if (product.IsSoldOut) Close(product);
        Logic.Shop.RefreshShopDatas();
        Logic.Shop.StockProcessOnInitialize();
        if (!HasSurpriseOfToday()) Logic.Shop.StockProcessOnStartDailyRandom();
    }

    public void Release()
    {
        GameEvent.OnPopupClosed -= OnPopupClosed;
        TimeManager.OnDayChanged -= OnDayChanged;
    }

    public void OnDayChanged()
    {
        Logic.Shop.RefreshShopDatas();
        Logic.Shop.StockProcessOnStartDailyRandom();
    }

    public void OnPopupClosed(string popupName)
    {
        if (popupName == "UIDialoguePopup") return;
        // Whoever closes one popup after the other is still busy.
        Scheduler.Stop(m_Waiting);
        m_Waiting = Scheduler.Run(Vantor.Util.WaitRoutine(TryActivate, SecondsAfterPopup), needs: SceneObject);
    }

    public void TryActivate()
    {
        if (!IsPassMinOfferTime() || IsAnyPopupOpening() || IsPressing() || IsTutorialPlaying() || IsGameModePlaying() || IsShopContentsLock()) return;
        if (Logic.Shop.GetOffableShopDatas() is [var best, ..]) Offer(best);
    }

    public void Offer(ShopData shopData)
    {
        var popup = shopData.TableShopData.type == ShopType.Flash ? "UIShopFlashPopup" : "UIShopLobbyOfferPopup";
        m_LastOfferProduct = shopData;
        m_LastOfferedAt = FixedDateTime.UtcNow;
        UIPopupManager.Instance.OpenPopup(popup, new UIShopPackageParam(shopData, ShopPackageOpenState.ForceOpen, OfferCloseProcess));
        shopData.Offer();
    }

    public void OfferCloseProcess() => Close(m_LastOfferProduct);

    /// <summary>Some offers are there only as long as their popup.</summary>
    static void Close(ShopData product)
    {
        if (product.TableShopOfferData.expireType == ProductExpireType.OfferClose) Logic.Shop.ExpireOnFlashDeal(product);
    }

    // The day may have changed before anybody here could hear of it.
    static bool HasSurpriseOfToday()
    {
        var midnight = DateTimeUtility.GetLastMidnight(FixedDateTime.UtcNow);
        return Table.ShopOffer.GetDatas(ShopStockType.DailyRandom)?.Exists(offer => User.Shop.StockData.GetLastStockTime(offer.Key) >= midnight) ?? true;
    }

    bool IsPassMinOfferTime() => (FixedDateTime.UtcNow - m_LastOfferedAt).TotalSeconds >= OFFER_GLOBAL_COOLTIME;

    static bool IsAnyPopupOpening() => UIPopupManager.Instance.IsAnyPopupOpening;

    /// <summary>A popup would take the press from what is under the pointer.</summary>
    static bool IsPressing() => Input.PointerIsDown;

    static bool IsTutorialPlaying() => TutorialManager.Instance.TableTutorialData is not null;

    static bool IsGameModePlaying() => GameManager.Instance.IsState<BattleState>();

    static bool IsShopContentsLock() => !UnlockManager.IsUnlock(UnlockKey.Unlock_Shop);
}
