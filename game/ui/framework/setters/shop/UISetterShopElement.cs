/*
 * Fills a shop card from one ShopData: its texts, pictures and label come from the rows of the
 * product and its offer, while sold-out state, purchases and remaining time come from the ShopData
 * itself. Set does everything and ends with RefreshTime, which can then be called alone to keep
 * the countdowns going. RefreshTime changes nothing but texts, so whether the time limit is shown
 * is settled anew only by Set.
 */
using KOL.Vantor.Table;

/// <summary>A product of the shop, without its price.</summary>
public partial class UISetterShopElement : UISetter
{
    public Label textName;
    public Label textDesc;
    public Label textSubDesc;
    public Label textWaring;
    public Label textAmount;
    public Label textResetDesc;
    public Label textPurchaseLimit;
    public Label textExpireLeftTime;
    public Label textResetLeftTime;
    public ActiveToggler toggleAmount;
    public ActiveToggler toggleSoldOut;
    public ActiveToggler toggleTimeLimit;
    public ActiveToggler toggleLimit;
    public Image imageBg;
    public Image imageThumbnail;
    public UISetterShopProductLabel label;

    public void Set(ShopData shopData)
    {
        var (row, offer) = (shopData.TableShopData, shopData.TableShopOfferData);
        SetText(textName, Localize.Get(offer.nameKey), offer.TitleColor);
        SetText(textDesc, Localize.Get(offer.descKey));
        SetText(textSubDesc, Localize.Get(offer.subDescKey), offer.SubColor);
        SetText(textWaring, Localize.Get(offer.waringDesc));
        // An offer that names no background keeps the one that is already there.
        if (offer.bgImage.Length > 0) SetSprite(imageBg, ResourceManager.GetSprite(offer.bgImage));
        SetSprite(imageThumbnail, offer.Thumbnail);
        if (label != null) label.Set(row);

        var reward = row.FirstRewardData;
        SetToggle(toggleAmount, offer.showRewardAmount);
        // The amount is that of the row's first reward alone, and gold is the one currency for
        // which an abbreviation is asked.
        SetText(textAmount, TextFormat.Amount(reward.Amount, useAbbv: reward.TypeKey == CurrencyKey.Currency_Gold));

        SetToggle(toggleLimit, shopData.HasPurchaseLimit);
        SetToggle(toggleSoldOut, shopData.IsSoldOut);
        // In the layout this toggler also hides textResetDesc, which lies on the same spot as the
        // time left, so the two never cover each other.
        SetToggle(toggleTimeLimit, shopData.HasTimeOut);
        SetText(textResetDesc, offer.GetPurchaseRestockDesc());
        // One purchase out of three reads "1 / 3".
        SetText(textPurchaseLimit, shopData.HasPurchaseLimit ? $"{shopData.purchaseCount} / {offer.purchaseLimit}" : "");
        RefreshTime(shopData);
    }

    /// <summary>The countdowns alone.</summary>
    public void RefreshTime(ShopData shopData)
    {
        SetText(textExpireLeftTime, UtilTime.GetTimeDetailString(shopData.TimeOutRemainTime));
        // A product that doesn't recharge has no time to count down to, so its text is emptied.
        SetText(textResetLeftTime, shopData.TableShopOfferData.rechargeType == ProductRechargeType.None ? "" : UtilTime.GetTimeDetailString(shopData.RechargeReamingTime));
    }
}
