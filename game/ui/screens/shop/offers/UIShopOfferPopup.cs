/// <summary>An offer that comes by itself, with all that is in it.</summary>
public abstract class UIShopOfferPopup : UIShopProductPopup
{
    /// <summary>
    /// Set when Offer builds the layout. Initialize and Release use it without a null check, so a
    /// subclass's Layout has to go through Offer.
    /// </summary>
    public UIShopPackageRewardGroup rewardGroup;

    protected override ShopPackageOpenState OpenState => ShopPackageOpenState.ForceOpen;

    public override void Initialize()
    {
        // Filled here and not in Refresh, so a later refresh updates the card and the price but
        // leaves the rewards as they were.
        rewardGroup.Initialize(Param.ShopData.Key);
        base.Initialize();
    }

    public override void Release()
    {
        // The caller's close action runs inside the base Release, that is, before the reward
        // elements are released.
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
