/// <summary>Shows one product and sells it.</summary>
public abstract class UIShopProductPopup : BaseUIPopup<UIShopPackageParam>
{
    /// <summary>The counters of what can be spent stay free above it.</summary>
    protected const float Spacing = 16;

    /// <summary>
    /// Created by Card, and given its text labels by Words. A layout therefore has to build the
    /// card before it calls Buy, or Words would write into a setter that isn't there yet.
    /// </summary>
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
        // The back key would pass by the question that OnBtnClosePopup asks, so it is off wherever
        // there is one.
        SupportsBackKey = !AsksBeforeClosing;
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        setter.Set(Param.ShopData);
        // Runs after Set, which fills the labels. Empty ones are switched off so that the column
        // leaves no gap for them.
        foreach (var text in (ReadOnlySpan<Label>)[setter.textDesc, setter.textSubDesc, setter.textWaring]) text.SceneObject.Active = text.Text.Length > 0;
        price.Refresh(Param.ShopData.TableShopData);
        // Both have to hold: the product is sold through the store, and billing is simulated.
        // Other products don't show the line even then.
        objSimulated.Active = Param.ShopData.TableShopData.IsInAppPurchasesProduct() && BillingService.BillingManager.Instance.IsSimulated;
    }

    public override void Release()
    {
        base.Release();
        // Tied to the release and not to a button, so it runs after a purchase as well as after a
        // plain close.
        Param?.m_OnClose?.Invoke();
    }

    /// <summary>
    /// With a question the offer stays open below it; its own OnClosePopup is handed over and runs
    /// only when the player confirms.
    /// </summary>
    public void OnBtnClosePopup()
    {
        if (AsksBeforeClosing) UIPopupManager.Instance.OpenPopup<UIShopAskFlashClosePopup>(new UIShopAskFlashClosePopupParam(OnClosePopup));
        else OnClosePopup();
    }

    /// <summary>A store takes its time: the goods are given even when this popup has gone meanwhile.</summary>
    public void OnClickPurchase()
    {
        // Taken now, because the callback may run when this popup has gone; from then on it reads
        // neither Param nor OpenState.
        var (product, reason) = (Param.ShopData, OpenState.ToString());
        LOG.PURCHASE.Send_PurcahseTry(product.Key, reason);
        PurchaseManager.Instance.Purchase(product, result =>
        {
            // Whatever isn't Success counts as a failure: nothing is given, and the popup stays
            // open for another try.
            if (result != PurchaseResult.Success)
            {
                LOG.PURCHASE.Send_PurchaseFail(product.Key, reason);
                return;
            }
            // Comes before the close and doesn't depend on it, so a paid product is given whether
            // or not the popup is still there.
            Logic.Shop.Purchase(product);
            // Keeps a popup that went away during the payment from being closed a second time.
            if (this != null && !WasClosed) OnClosePopup();
            // A pack that pays step by step is followed by the shop, opened at this product, and
            // so only after this popup has been told to close.
            if (product.TableShopData.type == ShopType.Progress) Macro.Execute(Location.Shop, new EventParam<ShopData>(product));
            LOG.PURCHASE.Send_PurchaseSuccess(product.Key, reason);
        });
    }

    /// <summary>
    /// Hands out the setter that Refresh and Words use, so each layout has to contain it, ahead of
    /// Buy.
    /// </summary>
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

/// <summary>One thing.</summary>
public class UIShopDetailSinglePopup : UIShopProductPopup
{
    protected override ShopPackageOpenState OpenState => ShopPackageOpenState.ClickInShop;

    /// <summary>
    /// The hint reserves 230 in the column of the dialog while the card itself is 310 high, so a
    /// change to either moves the card against the words below.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560, spacing: Spacing, content:
        [
            Look.Header(LocalizeKey.Localize_Common_Purchase),
            new SceneObject("Product", Place.TopStrip(230)) { new LayoutHint { Height = 230 }, Card(Place.Top(210, 310).Offset(0, 10)) },
            .. Buy(),
            Look.Close(OnBtnClosePopup),
        ]),
    ];
}

/// <summary>Several things in one package.</summary>
public class UIShopDetailMultiplePopup : UIShopProductPopup
{
    /// <summary>
    /// The slots are built once with the layout, and Refresh spreads the rewards of the product
    /// over them.
    /// </summary>
    const int MostRewards = 8;

    public UIShopDetailElement[] elements;

    protected override ShopPackageOpenState OpenState => ShopPackageOpenState.ClickInShop;

    public override void Refresh()
    {
        base.Refresh();
        // Runs on every refresh, the first one coming from Initialize in the base class, so the
        // slots need no filling of their own.
        UIUtility.ActivateElements(elements, Param.ShopData.TableShopData.Rewards, static (_, element, reward) => element.Initialize(reward));
    }

    public override void Release()
    {
        base.Release();
        // Goes through all the slots, also those that got no reward, so the element's Release has
        // to work without an Initialize before it.
        foreach (var element in elements) element.Release();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(760, spacing: Spacing, content:
        [
            Look.Header(LocalizeKey.Localize_Common_Purchase),
            new SceneObject("Product", Place.TopStrip(250))
            {
                new LayoutHint { Height = 250 },
                Card(Place.TopLeft(210, 310).Offset(24, 0)),
                Look.Scroll(Place.Fill.Inset(260, 0, 6, 0), Look.Elements(MostRewards, out elements)),
            },
            .. Buy(),
            Look.Close(OnBtnClosePopup),
        ]),
    ];
}

public class UIShopDetailElement : UIDataElement<RewardData>, IWidget
{
    public UIItemElement itemElement;
    public UIText txtName;
    public UIText txtAmount;

    /// <summary>
    /// The reward goes to the item element as a whole; name and amount are written again beside it,
    /// so that they can be read in full.
    /// </summary>
    public override void Initialize(RewardData rewardData)
    {
        base.Initialize(rewardData);
        itemElement.Initialize(rewardData);
        txtName.text = Localize.Get(rewardData.Name);
        txtAmount.text = rewardData.Amount.ToX();
    }

    public override void Release()
    {
        base.Release();
        itemElement.Release();
    }

    /// <summary>
    /// The icon ends at 12 + 68 = 80 and the name starts at 94. The hint repeats the height of the
    /// strip for the list, so the two have to change together.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIShopDetailElement), Place.TopStrip(80))
    {
        this,
        new LayoutHint { Height = 80 },
        Look.Cell(),
        Look.Element(Place.Left(68, 70).Offset(12, 2), out itemElement),
        Look.Body(Place.Fill.Inset(94, 0, 104, 4), align: Align.Left).As(out txtName),
        Look.Number(Place.RightStrip(96).Offset(-12, 0), align: Align.Right).As(out txtAmount),
    };
}

/// <summary>An offer that comes by itself, with all that is in it.</summary>
public abstract class UIShopOfferPopup : UIShopProductPopup
{
    public UIShopPackageRewardGroup rewardGroup;

    protected override ShopPackageOpenState OpenState => ShopPackageOpenState.ForceOpen;

    public override void Initialize()
    {
        // Comes first, because the base Initialize already ends in a Refresh, which should find
        // the group filled.
        rewardGroup.Initialize(Param.ShopData.Key);
        base.Initialize();
    }

    public override void Release()
    {
        // The base class calls m_OnClose here, so the rewards are still in place while that
        // callback runs.
        base.Release();
        rewardGroup.Release();
    }

    /// <param name="more">Beside the price.</param>
    protected SceneObject[] Offer(params SceneObject[] more) =>
    [
        Look.Shade(),
        Look.Dialog(780, spacing: Spacing, content:
        [
            Look.Header(LocalizeKey.Localize_ShopSection_1),
            new SceneObject("Product", Place.TopStrip(230))
            {
                new LayoutHint { Height = 230 },
                Card(Place.TopLeft(210, 310).Offset(30, 0)),
                Look.Element(Place.TopRight(420, 200).Offset(-40, -10), out rewardGroup),
            },
            .. Buy(more),
            Look.Close(OnBtnClosePopup),
        ]),
    ];
}

/// <summary>Here for as long as it is open.</summary>
public class UIShopFlashPopup : UIShopOfferPopup
{
    /// <summary>
    /// Asks whatever the type of the product is, which also turns the back key off in Initialize.
    /// </summary>
    protected override bool AsksBeforeClosing => true;

    public override void Initialize()
    {
        base.Initialize();
        // Stands in Initialize and not in Refresh, so that one opening counts once.
        USER_PROPERTY.IMPRESSION_COUNT();
    }

    protected override SceneObject[] Layout() => Offer();
}

public class UIShopLobbyOfferPopup : UIShopOfferPopup
{
    /// <summary>For packs that pay step by step.</summary>
    public ActiveToggler togglerReward;

    public override void Initialize()
    {
        // Recorded once for each opening, with the same key and reason that a purchase from here
        // is recorded with.
        LOG.PURCHASE.Send_Impression(Param.ShopData.Key, OpenState.ToString());
        base.Initialize();
    }

    public override void Refresh()
    {
        base.Refresh();
        // Only packs of type Progress have steps to show, so the button beside the price is hidden
        // for the others.
        togglerReward.SetToggle(Param.ShopData.TableShopData.type == ShopType.Progress);
    }

    public void OnClickRewardList() => UIPopupManager.Instance.OpenPopup<UIShopProgressPackageGuidePopup>(new UIShopProgressPackageGuidePopupParam(Param.ShopData.Key));

    protected override SceneObject[] Layout() => Offer(Look.QuietButton(Place.Left(240, 72), LocalizeKey.Localize_Quest_14, OnClickRewardList).Named("Steps").ShownBy(out togglerReward));
}

public class UIShopAskFlashClosePopupParam(Action onClosePopup)
{
    /// <summary>
    /// Closes the offer that asked, not the question itself.
    /// </summary>
    public Action OnClosePopup = onClosePopup;
}

/// <summary>Some offers don't come back.</summary>
public class UIShopAskFlashClosePopup : BaseUIPopup<UIShopAskFlashClosePopupParam>
{
    public void OnConfirm()
    {
        // Closes the offer first and then this question. Cancel does only the second, so the offer
        // below stays open.
        Param?.OnClosePopup?.Invoke();
        OnClosePopup();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_Common_Caution),
            Look.Body(Place.TopStrip(0), LocalizeKey.Localize_ShopFlash_Close),
            Look.Buttons(
                Look.QuietButton(Place.Left(220, 72), LocalizeKey.Localize_Common_Cancel, OnClosePopup),
                Look.MainButton(Place.Left(220, 72), LocalizeKey.Localize_Common_Confirm, OnConfirm)),
        ]),
    ];
}

/// <summary>Says that there is something to celebrate.</summary>
public class UIPackagePromotionPopup : BaseUIPopup
{
    /// <summary>
    /// Needs no parameter and keeps nothing; its one button just closes it.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_ShopSection_1),
            Look.Body(Place.TopStrip(0), LocalizeKey.Localize_Shop_Promotion),
            Look.Buttons(Look.MainButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ]),
    ];
}
