/// <summary>A place of the market: closed, the next to be opened, or with something to buy.</summary>
public class UIMarketElement : UIDataElement<MarketSlot>, IWidget
{
    /// <summary>Goods are for sale where the place was opened: a press too many must not buy them.</summary>
    TimeToLook opened;

    [MayBeMissing] public UISetterMarketElement setter;
    public UIPrice uiPrice;
    public UIItemElement itemElement;
    public ActiveToggler toggleUnlockPurchase;
    public ActiveToggler toggleLock;
    public ActiveToggler togglePrice;
    public UIPrice uiPriceUnlock;

    bool IsOpened => User.Market.IsOpened(Data);
    bool IsUnlockable => !IsOpened && User.Market.IsUnLockable(Data);

    public override void Initialize(MarketSlot slot)
    {
        base.Initialize(slot);
        OnRefresh();
    }

    public void OnRefresh()
    {
        if (Data.rewardData is null) return;
        itemElement.Initialize(Data.rewardData);
        if (setter != null) setter.Set(Data);
        uiPrice.Refresh(Data.GetPrice());
        toggleLock.SetToggle(!IsOpened && !IsUnlockable);
        toggleUnlockPurchase.SetToggle(IsUnlockable);
        togglePrice.SetToggle(IsOpened);
        uiPriceUnlock.Refresh(Data.GetUnlockPrice());
    }

    public override void Release()
    {
        itemElement.Release();
        base.Release();
    }

    public void OnPurchaseClick()
    {
        if (IsUnlockable) OnPurchaseSlotUnlock();
        else if (!Logic.Market.CanPurchase(Data) || opened.IsRunning) return;
        else if (Data.IsArtifact) UIPopupManager.Instance.OpenPopup<UIArtifactDetailMarketPopup>(new UIArtifactDetailMarketPopupParam(Data));
        else OnPurchaseProduct();
    }

    public void OnPurchaseSlotUnlock() => PurchaseManager.Buy(Data.GetUnlockPrice(), RSN.Market, "MarketSlot", () =>
    {
        opened.Begin();
        Logic.Market.OnPurchaseSlot();
    });

    public void OnPurchaseProduct()
    {
        var slot = Data;
        PurchaseManager.Buy(slot.GetPrice(), RSN.Market, slot.GetName(), () => Logic.Market.Purchase(slot));
    }

    public SceneObject Layout() => new(nameof(UIMarketElement), Place.Center(196, 290))
    {
        this,
        Look.Cell(),
        Look.Element(Place.Top(108, 112).Offset(0, -56), out itemElement),
        Look.Element(Place.Top(170, 200).Offset(0, -12), out setter),
        Look.PriceButton(Place.Bottom(170, 60).Offset(0, 14), out uiPrice, OnPurchaseClick).Named("Buy").ShownBy(out togglePrice),
        new SceneObject("Next", Place.Fill)
        {
            // Goods below it would look like what the price is for.
            Cover(1),
            Look.Lock(Place.Center(64, 72).Offset(0, 50)),
            Look.Number(Place.Center(190, 40).Offset(0, -20), LocalizeKey.Localize_Market_OpenSlot),
            Look.PriceButton(Place.Bottom(170, 60).Offset(0, 14), out uiPriceUnlock, OnPurchaseClick).Named("Open"),
        }.ShownBy(out toggleUnlockPurchase),
        new SceneObject("Closed", Place.Fill) { Cover(0.8f), Look.Lock(Place.Center(64, 72)) }.ShownBy(out toggleLock),
    };

    static SceneObject Cover(float strength) => new("Cover", Place.Fill) { new Image { Sprite = Look.Art("Cell"), Tint = Look.Paper.WithAlpha(strength) } };
}
