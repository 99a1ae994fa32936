/*
 * Shows a price as an icon with the owned and the needed amount, blue when it can be paid, with
 * the owned amount in red when not; a press opens the crystal mixer.
 */
using System.Globalization;

/// <summary>A crystal that is needed, and how many there are.</summary>
public partial class UIAscendMaterialElement : Component
{
    public Image imageIcon;
    public UIText textAmount;

    public void OnRefresh(Price price)
    {
        imageIcon.Sprite = price.Data.GetIcon();
        var has = User.Currency.GetValue(price.currencyKey).ToString(CultureInfo.InvariantCulture);
        textAmount.text = PurchaseManager.CanPurchase(price) ? $"<color=#32C5FF>{has}/{price.price}</color>" : $"<color=#FF0000>{has}</color>/{price.price}";
    }

    public void OnClickMixer() => UIPopupManager.Instance.TryOpenPopup("UICrystalMixerPopup");
}
