/*
 * Joins the row's currency and amount into the Price for opening a slot.
 */
namespace KOL.Vantor.Table;

public partial class TableMarketSlotData
{
    public Price GetSlotOpenPrice() => new(currencyKey, price);
}
