/// <summary>A pack with its steps beside it.</summary>
public abstract class UIShopProgressPackage : Component, IWidget
{
    public UIShopProgressPackageElement packageElement;
    public UIShopProgressScroller progressScroller;

    public virtual void Initialize(ShopData shopData)
    {
        packageElement.Initialize(shopData);
        progressScroller.OnRefresh(shopData);
    }

    /// <summary>
    /// Sets the card up again in full, since price, ownership and the sold-out signs are worked out
    /// only in its Initialize.
    /// </summary>
    public virtual void OnRefresh(ShopData shopData)
    {
        packageElement.Initialize(shopData);
        progressScroller.OnRefresh(shopData);
    }

    /// <summary>
    /// Lighter than OnRefresh: the card updates its countdowns and the list refreshes over the rows
    /// it already has, without reading the table again.
    /// </summary>
    public void OnRefreshTimer()
    {
        packageElement.RefreshTimer();
        progressScroller.scroller.Refresh();
    }

    /// <summary>
    /// The receiver of As is evaluated before its out argument, so progressScroller already exists
    /// when its scroller field is written.
    /// </summary>
    public SceneObject Layout() => new(GetType().Name, Place.Fill.Inset(18, 150, 18, 12))
    {
        this,
        new SceneObject("Pack", Place.Left(620, 270)) { Look.Element(Place.Center(720, 310), out packageElement).Scaled(0.85f) },
        Look.List(Place.Fill.Inset(632, 0, 0, 0), progressScroller = new()).As(out progressScroller.scroller),
        progressScroller,
    };
}

public class UIShopDailyProgressPackage : UIShopProgressPackage;

public class UIShopGrowthProgressPackage : UIShopProgressPackage;
