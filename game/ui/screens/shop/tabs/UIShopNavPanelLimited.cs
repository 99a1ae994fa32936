/// <summary>Offers that don't stay.</summary>
public class UIShopNavPanelLimited : UIShopNavPanelPackageBase
{
    public ActiveToggler toggleTab;
    public UIShopProgressPackageElement shopFrame;

    /// <summary>
    /// This also makes shopSortType put the newest offers first.
    /// </summary>
    public override ShopType shopType => ShopType.Limited;

    public override void OnEnter()
    {
        // What is hidden can't be laid out.
        toggleTab.SetToggle(HasAnyProduct());
        base.OnEnter();
        // The base class has chosen the first offer by now, so currentTabData is set.
        if (HasAnyProduct()) OnRefresh();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        // Checked on each refresh, so that the text for no offers appears when the last one goes.
        // currentTabData may still hold that old offer then, which is why the next line asks
        // again.
        toggleTab.SetToggle(HasAnyProduct());
        if (HasAnyProduct()) shopFrame.Initialize(currentTabData);
    }

    public override void OnExit()
    {
        base.OnExit();
        shopFrame.Release();
    }

    public override void OnRefreshTimer() => shopFrame.RefreshTimer();

    public override void OnShortcut(ShopData shopData)
    {
        // Forced, so it replaces a move that is still running. An offer that is gone leads to the
        // first one.
        if (HasAnyProduct()) Show(FindCurrentProductIndex(shopData), isForce: true);
    }

    public override void OnSelectedProgressTab(EventMessage msg)
    {
        // Pressing the tab that is already chosen does nothing.
        if (Chooses(msg, out var index)) Show(index, isForce: false);
    }

    void Show(int index, bool isForce)
    {
        // Must come first, because the frame is filled from currentTabData. The index has to lie
        // within TabDatas.
        SetCurrentProduct(index);
        shopFrame.Initialize(currentTabData);
        bannerScroller.SnapToItemByClick(m_CurIndex, isForce);
    }

    public override SceneObject Layout() => new(nameof(UIShopNavPanelLimited), Place.Fill)
    {
        this,
        new SceneObject("Offers", Place.Fill)
        {
            Look.Element(Place.TopStrip(BannerHeight).Inset(16, 0).Offset(0, -10), out bannerScroller),
            new SceneObject("Offer", Place.Bottom(620, 270).Offset(0, 8)) { Look.Element(Place.Center(720, 310), out shopFrame).Scaled(0.85f) },
        }.ShownBy(out toggleTab),
        Look.Title(Place.Fill, LocalizeKey.Localize_Shop_NoOffer, color: Look.SoftText).HiddenBy(toggleTab),
    };
}
