using KOL.Vantor.Table;

/// <summary>For the list of what a pack pays with each step.</summary>
public class UIShopProgressPackageGuidePopupParam(string shopKey)
{
    public string ShopKey = shopKey;
    public string ProgressGroupKey = Table.Shop.GetData(shopKey).progressPackGroupKey;

    public IReadOnlyList<TableShopProgressPackData> TableDatas => Table.ShopProgressPack.GetDatas(ProgressGroupKey) ?? [];
    public TableShopData TableShopData => Table.Shop.Get(ShopKey);
    public TableShopOfferData TableShopOfferData => Table.ShopOffer.Get(TableShopData.offerKey);
}
