/*
 * Shows the popup for a lack of currency, here gold.
 */
namespace Gallery;

public class CurrencyLackPage : PopupPage<UICurrencyLackPopup>
{
    protected override object Param => new UICurrencyLackPopupParam { currencyData = new CurrencyData("Currency_Gold") };
}
