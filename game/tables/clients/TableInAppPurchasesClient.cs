/*
 * Gives purchase rows a companion that parses productType by exact name, throwing on unknown ones.
 */
using KOL.Vantor.Table;

public class TableInAppPurchasesClient : TableClient<TableInAppPurchases>;

public class TableInAppPurchasesDataClient : TableDataClient<TableInAppPurchasesData>
{
    public ProductType ProductType => Enum.Parse<ProductType>(Data.productType);
}
