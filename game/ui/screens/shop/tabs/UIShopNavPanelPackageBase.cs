/// <summary>A shelf with one large product at a time, chosen above it.</summary>
public abstract class UIShopNavPanelPackageBase : UIShopNavPanelBase
{
    protected const float BannerHeight = 140;

    public UIShopBannerScroller bannerScroller;

    protected int m_CurIndex;
    protected ShopData currentTabData;

    public virtual ShopType shopType => ShopType.Progress;
    public virtual ShopSortType shopSortType => shopType == ShopType.Limited ? ShopSortType.NewestFirst : ShopSortType.None;

    public List<ShopData> TabDatas => User.Shop.Select(shopType, ShopSubType.None, shopSortType);

    public virtual void OnSelectedProgressTab(EventMessage msg) { }

    public virtual bool HasAnyProduct() => TabDatas.Count > 0;

    public bool HasProduct() => currentTabData is not null && TabDatas.Contains(currentTabData);

    /// <summary>The first one when it is not there any more.</summary>
    public int FindCurrentProductIndex(ShopData shopData) => Math.Max(0, TabDatas.IndexOf(shopData));

    public void SetCurrentProduct(int index)
    {
        var products = TabDatas;
        if (products.Count > 0) (m_CurIndex, currentTabData) = (index, products[index]);
    }

    public override void OnEnter()
    {
        base.OnEnter();
        bannerScroller.OnInitialize(shopType, OnRefreshProduct);
        if (!HasAnyProduct()) return;
        SetCurrentProduct(0);
        bannerScroller.OnReloadData(m_CurIndex);
    }

    public override void OnExit()
    {
        base.OnExit();
        bannerScroller.OnExit();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        bannerScroller.OnRefresh();
    }

    public void OnRefreshProduct(int index)
    {
        SetCurrentProduct(index);
        OnRefresh();
    }

    public override void OnEvent(EventMessage msg)
    {
        switch (msg.Msg)
        {
            case EventName.Shop.OnSelectProgressTab: OnSelectedProgressTab(msg); break;
            case EventName.Shop.OnRefreshTimer: OnRefreshTimer(); break;
            case EventName.Shop.OnRefresh: OnProductsChanged(); break;
        }
    }

    /// <summary>The player goes on looking at the same product as long as it is there, even if its place in the list is another one now.</summary>
    void OnProductsChanged()
    {
        SetCurrentProduct(FindCurrentProductIndex(currentTabData));
        OnRefresh();
        if (HasAnyProduct() && !bannerScroller.ShowsAllProducts) bannerScroller.OnReloadData(m_CurIndex);
    }

    /// <summary>Another product, because its tab was pressed.</summary>
    protected bool Chooses(EventMessage msg, out int index)
    {
        index = msg.InParams is EventParam<int> chosen ? chosen.item1 : m_CurIndex;
        return index != m_CurIndex;
    }
}
