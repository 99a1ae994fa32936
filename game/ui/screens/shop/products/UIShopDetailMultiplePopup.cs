/// <summary>Several things in one package.</summary>
public class UIShopDetailMultiplePopup : UIShopProductPopup
{
    /// <summary>
    /// The size of the pool that Layout builds; a ninth reward would have no element.
    /// </summary>
    const int MostRewards = 8;

    public UIShopDetailElement[] elements;

    protected override ShopPackageOpenState OpenState => ShopPackageOpenState.ClickInShop;

    /// <summary>
    /// The base Initialize calls this, so the rewards are filled on opening and again on each later
    /// refresh.
    /// </summary>
    public override void Refresh()
    {
        base.Refresh();
        UIUtility.ActivateElements(elements, Param.ShopData.TableShopData.Rewards, static (_, element, reward) => element.Initialize(reward));
    }

    public override void Release()
    {
        base.Release();
        // Goes through the whole pool: with three rewards, the five elements that got none are
        // released too, so an element's Release has to work without an Initialize before it.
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
