/*
 * Words the condition that opens a step of a progress pack. GetCondition picks the text by
 * requireType and fills in requireParam; a type without a text throws, so a new condition needs
 * its own case.
 */
using KOL.Vantor.Table;

public class TableShopProgressPackClient : TableClient<TableShopProgressPack>;

public class TableShopProgressPackDataClient : TableDataClient<TableShopProgressPackData>
{
    /// <summary>What opens the step, in one line or two.</summary>
    public string GetCondition() => Data.requireType switch
    {
        ShopProgressConditionType.LoginDays => Localize.Format(LocalizeKey.Localize_Shop_StepDay, Data.requireParam),
        ShopProgressConditionType.AccountLevel => Localize.Format(LocalizeKey.Localize_Shop_StepLevel, Data.requireParam),
        _ => throw new ArgumentOutOfRangeException(nameof(Data.requireType), Data.requireType, $"Nothing opens {Data.Key}."),
    };
}
