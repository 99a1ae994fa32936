using KOL.Vantor.Table;

public class TableShopProgressPackClient : TableClient<TableShopProgressPack>;

public class TableShopProgressPackDataClient : TableDataClient<TableShopProgressPackData>
{
    /// <summary>What opens the step, in two lines.</summary>
    public string GetCondition() => Data.requireType switch
    {
        ShopProgressConditionType.LoginDays => $"{Localize.Get(LocalizeKey.Localize_Time_Day)}\n{Data.requireParam}",
        ShopProgressConditionType.AccountLevel => $"Level\n{Data.requireParam}",
        _ => throw new ArgumentOutOfRangeException(nameof(Data.requireType), Data.requireType, $"Nothing opens {Data.Key}."),
    };
}
