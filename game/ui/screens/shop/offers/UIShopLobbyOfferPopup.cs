/// <summary>
/// Adds to the offer popup a button that opens the list of steps for the offered product. The
/// button is laid out whatever the product is; its toggler shows it for the type Progress only.
/// </summary>
public class UIShopLobbyOfferPopup : UIShopOfferPopup
{
    /// <summary>For packs that pay step by step.</summary>
    public ActiveToggler togglerReward;

    public override void Initialize()
    {
        LOG.PURCHASE.Send_Impression(Param.ShopData.Key, OpenState.ToString());
        base.Initialize();
    }

    /// <summary>
    /// Runs inside base.Initialize too, so the toggler is right from the moment of opening.
    /// </summary>
    public override void Refresh()
    {
        base.Refresh();
        togglerReward.SetToggle(Param.ShopData.TableShopData.type == ShopType.Progress);
    }

    public void OnClickRewardList() => UIPopupManager.Instance.OpenPopup<UIShopProgressPackageGuidePopup>(new UIShopProgressPackageGuidePopupParam(Param.ShopData.Key));

    protected override SceneObject[] Layout() => Offer(Look.QuietButton(Place.Left(240, 72), LocalizeKey.Localize_Quest_14, OnClickRewardList).Named("Steps").ShownBy(out togglerReward));
}
