/*
 * Runs the shelves of the shop: a page listens for shop messages while it is open and hands them
 * on to the frames that show its goods. The base page joins EventManager.UI on enter and leaves it
 * on exit, and tells a full refresh from one of the countdowns. UIShopNavPanelSections carries
 * enter, refresh, countdown and exit to the frames in Sections. The concrete pages say which shop
 * type and part a frame shows. Their Layout has to run before OnEnter, because it fills the fields
 * that Sections reads.
 */
using KOL.Vantor.Table;

/// <summary>A shelf of the shop.</summary>
public abstract class UIShopNavPanelBase : UINavPanel, IEventListener
{
    public override CurrencyState[] Currencies => [CurrencyState.On(CurrencyKey.Currency_Gold), CurrencyState.On(CurrencyKey.Currency_Gem)];

    public override void OnEnter()
    {
        base.OnEnter();
        EventManager.UI.Add(this);
    }

    public override void OnExit()
    {
        // Undoes OnEnter in reverse, so that no message comes in while the base class closes the
        // page.
        EventManager.UI.Remove(this);
        base.OnExit();
    }

    /// <summary>The countdowns alone.</summary>
    public virtual void OnRefreshTimer() { }

    /// <summary>Somebody wants to see this product.</summary>
    public virtual void OnShortcut(ShopData shopData) { }

    public virtual void OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.Shop.OnRefresh) OnRefresh();
        else if (msg.Msg == EventName.Shop.OnRefreshTimer) OnRefreshTimer();
    }
}

/// <summary>Cards below each other, in sections.</summary>
public abstract class UIShopNavPanelSections : UIShopNavPanelBase
{
    /// <summary>
    /// Pairs a frame with the goods it is to show. The implementations build it on every read, so
    /// it holds the frames that the fields have at that moment.
    /// </summary>
    protected abstract (UIShopFrame Frame, ShopType Type, ShopSubType Part)[] Sections { get; }

    public override void OnEnter()
    {
        base.OnEnter();
        foreach (var (frame, type, part) in Sections) frame.Initialize(type, part);
    }

    public override void OnExit()
    {
        // The base class stops the listening first; otherwise a message could refresh frames
        // already released.
        base.OnExit();
        foreach (var (frame, _, _) in Sections) frame.Release();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        foreach (var (frame, _, _) in Sections) frame.Refresh();
    }

    public override void OnRefreshTimer()
    {
        // Leaves the cards as they are and passes on the countdown alone, which is cheaper than
        // OnRefresh.
        foreach (var (frame, _, _) in Sections) frame.RefreshTimer();
    }

    protected SceneObject Shelf(params SceneObject[] frames) => new(GetType().Name, Place.Fill) { this, Look.Scroll(Place.Fill.Inset(16), frames) };
}

public class UIShopNavPanelPackage : UIShopNavPanelSections
{
    public UIShopFrame shopFrame;

    protected override (UIShopFrame, ShopType, ShopSubType)[] Sections => [(shopFrame, ShopType.Package, ShopSubType.None)];

    public override bool HasNotification() => Logic.Shop.HasFreeClaimableProdcut(ShopType.Package);

    public override SceneObject Layout() => Shelf(UIShopFrame.Of<UIShopLimitedPackageElement>(UIShopLimitedPackageElement.WideCard, out shopFrame));
}

public class UIShopNavPanelBank : UIShopNavPanelSections
{
    public UIShopFrame skillBookFrame;
    public UIShopFrame gemFrame;

    /// <summary>
    /// Says what fills each frame; where a frame stands on the page is decided by the order in
    /// Layout.
    /// </summary>
    protected override (UIShopFrame, ShopType, ShopSubType)[] Sections => [(skillBookFrame, ShopType.Bank, ShopSubType.SkillBook), (gemFrame, ShopType.Bank, ShopSubType.Gem)];

    public override SceneObject Layout() => Shelf(UIShopFrame.Of<UIShopElement>(210, out skillBookFrame), UIShopFrame.Of<UIShopElement>(210, out gemFrame));
}

public class UIShopNavPanelGem : UIShopNavPanelSections
{
    public UIShopFrame resourceShopFrame;
    public UIShopFrame expBoosterShopFrame;

    protected override (UIShopFrame, ShopType, ShopSubType)[] Sections => [(resourceShopFrame, ShopType.Gem, ShopSubType.Resource), (expBoosterShopFrame, ShopType.Gem, ShopSubType.ExpBooster)];

    public override SceneObject Layout() => Shelf(UIShopFrame.Of<UIShopElement>(210, out resourceShopFrame), UIShopFrame.Of<UIShopElement>(210, out expBoosterShopFrame));
}
