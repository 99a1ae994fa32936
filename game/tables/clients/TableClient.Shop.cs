/*
 * Adds the overloads of Client for the shop's tables: in-app purchases, market, shop and progress
 * packs. The argument's compile-time type picks the overload, which names the matching companion
 * type for TableExtension to fetch. Tables go through GetTable and rows through GetTableData, so a
 * further shop table needs one overload of each kind.
 */
using KOL.Vantor.Table;

public static partial class TableClient
{
    public static TableInAppPurchasesClient Client(TableInAppPurchases table) => TableExtension.GetTable<TableInAppPurchases, TableInAppPurchasesClient>(table);
    public static TableInAppPurchasesDataClient Client(TableInAppPurchasesData row) => TableExtension.GetTableData<TableInAppPurchasesData, TableInAppPurchasesDataClient>(row);

    public static TableMarketClient Client(TableMarket table) => TableExtension.GetTable<TableMarket, TableMarketClient>(table);
    public static TableMarketDataClient Client(TableMarketData row) => TableExtension.GetTableData<TableMarketData, TableMarketDataClient>(row);

    public static TableShopClient Client(TableShop table) => TableExtension.GetTable<TableShop, TableShopClient>(table);
    public static TableShopDataClient Client(TableShopData row) => TableExtension.GetTableData<TableShopData, TableShopDataClient>(row);

    public static TableShopProgressPackClient Client(TableShopProgressPack table) => TableExtension.GetTable<TableShopProgressPack, TableShopProgressPackClient>(table);
    public static TableShopProgressPackDataClient Client(TableShopProgressPackData row) => TableExtension.GetTableData<TableShopProgressPackData, TableShopProgressPackDataClient>(row);
}
