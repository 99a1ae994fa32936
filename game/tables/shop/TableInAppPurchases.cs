namespace KOL.Vantor.Table;

public partial class TableInAppPurchasesData
{
    public string Id => google;

    /// <summary>Without an id it isn't sold.</summary>
    public bool IsInvalid() => string.IsNullOrEmpty(google);
}
