/// <summary>
/// Shows the currency that the player is short of and, below it, the places where there is more.
/// The caller puts the currency into the param, and Initialize calls Refresh, which fills the
/// currency's cell and the places from its table data. Without a param or a currency the cell is
/// hidden and the list of places is empty.
/// </summary>
public class UICurrencyLackPopupParam
{
    public float price;
    public CurrencyData currencyData;
}

/// <summary>Tells where there is more of a currency, and leads there.</summary>
public partial class UICurrencyLackPopup : BaseUIPopup<UICurrencyLackPopupParam>
{
    public UIItemElement uiItem;
    public UICurrencyLackElement[] uiElements;

    public CurrencyData CurrencyData => Param?.currencyData;
    public float Price => Param?.price ?? 0;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        uiItem.SceneObject.Active = CurrencyData is not null;
        if (CurrencyData is not null) uiItem.Initialize(RewardData.Create(Table.Item.Convert(CurrencyData.Key), 0));
        UIUtility.ActivateElements(uiElements, CurrencyData?.Data.TableCurrencyLackDatas ?? [], (_, element, place) => element.Initialize(place));
    }
}
