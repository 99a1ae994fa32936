/// <summary>Packs that pay step by step: one a day, or with the tamer's level.</summary>
public class UIShopNavPanelProgress : UIShopNavPanelPackageBase
{
    /// <summary>
    /// Both exist all the time, and togglerPackage decides which one is seen.
    /// </summary>
    public UIShopProgressPackage dailyProgressPackage;
    public UIShopProgressPackage growthProgressPackage;
    /// <summary>On for packs that pay each day.</summary>
    public ActiveToggler togglerPackage;

    /// <summary>
    /// The first step of the pack decides: if it requires login days, the pack is daily. No product
    /// or no steps gives false, and so the growth package.
    /// </summary>
    public bool IsDailyPackage() => currentTabData is not null
        && Table.ShopProgressPack.GetDatas(currentTabData.TableShopData.progressPackGroupKey) is [{ requireType: ShopProgressConditionType.LoginDays }, ..];

    public UIShopProgressPackage CurrentPackage() => IsDailyPackage() ? dailyProgressPackage : growthProgressPackage;

    public override void OnEnter()
    {
        base.OnEnter();
        if (!HasAnyProduct()) return;
        // The base class has selected the first product before this.
        OnRefresh();
        // Both get the same product, even though only one of them is visible.
        dailyProgressPackage.Initialize(currentTabData);
        growthProgressPackage.Initialize(currentTabData);
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        if (HasAnyProduct()) ShowCurrent();
    }

    public override void OnRefreshTimer()
    {
        // Both are told, whichever is visible.
        dailyProgressPackage.OnRefreshTimer();
        growthProgressPackage.OnRefreshTimer();
    }

    public override void OnSelectedProgressTab(EventMessage msg)
    {
        if (Chooses(msg, out var index)) Show(index, isForce: false);
    }

    public override void OnShortcut(ShopData shopData)
    {
        // A pack that is no longer listed leads to the first one. The snap is forced, so it
        // replaces one that is running.
        if (HasAnyProduct()) Show(FindCurrentProductIndex(shopData), isForce: true);
    }

    /// <summary>
    /// Needs a chosen product, since it passes that product's key to the popup.
    /// </summary>
    public void OnBtnPackageGuid() => UIPopupManager.Instance.OpenPopup<UIShopProgressPackageGuidePopup>(new UIShopProgressPackageGuidePopupParam(currentTabData.Key));

    /// <summary>
    /// Looks at each pack on the shelf, so a reward in one that is not chosen counts too.
    /// </summary>
    public override bool HasNotification() => TabDatas.Exists(static pack => User.Shop.ProgressPack.HasReceivableReward(pack.TableShopData.progressPackGroupKey));

    void Show(int index, bool isForce)
    {
        // ShowCurrent reads currentTabData, so the product has to be set before it.
        SetCurrentProduct(index);
        ShowCurrent();
        bannerScroller.SnapToItemByClick(m_CurIndex, isForce);
    }

    void ShowCurrent()
    {
        // The toggler and CurrentPackage go by the same test, so the package that is refreshed is
        // the one that is shown.
        togglerPackage.SetToggle(IsDailyPackage());
        CurrentPackage().OnRefresh(currentTabData);
    }

    /// <summary>
    /// The growth package is hidden by the toggler that the daily one creates, so the daily one
    /// must come first.
    /// </summary>
    public override SceneObject Layout() => new(nameof(UIShopNavPanelProgress), Place.Fill)
    {
        this,
        Look.Element(Place.TopStrip(BannerHeight).Inset(16, 0).Offset(0, -10), out bannerScroller),
        (dailyProgressPackage = new UIShopDailyProgressPackage()).Layout().ShownBy(out togglerPackage),
        (growthProgressPackage = new UIShopGrowthProgressPackage()).Layout().HiddenBy(togglerPackage),
    };
}
