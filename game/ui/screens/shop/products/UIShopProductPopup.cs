/// <summary>Shows one product and sells it.</summary>
public abstract class UIShopProductPopup : BaseUIPopup<UIShopPackageParam>
{
    /// <summary>The counters of what can be spent stay free above it.</summary>
    protected const float Spacing = 16;

    public UISetterShopElement setter;
    public UIPrice price;
    /// <summary>Says that no money is taken.</summary>
    public SceneObject objSimulated;

    /// <summary>For the records.</summary>
    protected abstract ShopPackageOpenState OpenState { get; }

    /// <summary>Who closes it loses the offer.</summary>
    protected virtual bool AsksBeforeClosing => Param.ShopData.TableShopData.type == ShopType.Flash;

    public override void Initialize()
    {
        base.Initialize();
        SupportsBackKey = !AsksBeforeClosing;
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        setter.Set(Param.ShopData);
        foreach (var text in (ReadOnlySpan<Label>)[setter.textDesc, setter.textSubDesc, setter.textWaring]) text.SceneObject.Active = text.Text.Length > 0;
        price.Refresh(Param.ShopData.TableShopData);
        objSimulated.Active = Param.ShopData.TableShopData.IsInAppPurchasesProduct() && BillingService.BillingManager.Instance.IsSimulated;
    }

    public override void Release()
    {
        base.Release();
        Param?.m_OnClose?.Invoke();
    }

    public void OnBtnClosePopup()
    {
        if (AsksBeforeClosing) UIPopupManager.Instance.OpenPopup<UIShopAskFlashClosePopup>(new UIShopAskFlashClosePopupParam(OnClosePopup));
        else OnClosePopup();
    }

    /// <summary>A store takes its time: the goods are given even when this popup has gone meanwhile.</summary>
    public void OnClickPurchase()
    {
        var (product, reason) = (Param.ShopData, OpenState.ToString());
        LOG.PURCHASE.Send_PurcahseTry(product.Key, reason);
        PurchaseManager.Instance.Purchase(product, result =>
        {
            if (result != PurchaseResult.Success)
            {
                LOG.PURCHASE.Send_PurchaseFail(product.Key, reason);
                return;
            }
            Logic.Shop.Purchase(product);
            if (this != null && !WasClosed) OnClosePopup();
            if (product.TableShopData.type == ShopType.Progress) Macro.Execute(Location.Shop, new EventParam<ShopData>(product));
            LOG.PURCHASE.Send_PurchaseSuccess(product.Key, reason);
        });
    }

    protected SceneObject Card(Place place) => Look.Element(place, out setter);

    /// <summary>What there is to say about the product on the card.</summary>
    SceneObject Words() => new("Words", Place.TopStrip(0))
    {
        new FitContent { Width = false },
        new ColumnLayout { Spacing = 2, Heights = Sizing.Preferred },
        Look.Body(Place.TopStrip(0)).As(out setter.textDesc),
        Look.Caption(Place.TopStrip(0)).As(out setter.textSubDesc),
        Look.Caption(Place.TopStrip(0), color: Look.Bad).As(out setter.textWaring),
    };

    /// <summary>Below the card: what it is, and the way to pay.</summary>
    /// <param name="more">Beside the price.</param>
    protected SceneObject[] Buy(params SceneObject[] more) =>
    [
        Words(),
        Look.Body(Place.TopStrip(0), LocalizeKey.Localize_Store_Simulated, color: Look.SoftText).As(out objSimulated),
        Look.Buttons([.. more, Look.PriceButton(Place.Left(260, 72), out price, OnClickPurchase).Named("Buy")]),
    ];
}
