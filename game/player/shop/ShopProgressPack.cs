/*
 * Keeps how far one bought pack has been collected. A step opens by the condition in its table
 * row: an account level, or a UTC day later than the last claim. UserShopProgressPack holds the
 * instances and calls OnClaim, which checks no condition itself.
 */
using KOL.Vantor.Table;

public class ShopProgressPack
{
    /// <summary>The last one that the player collected; 0 before the first.</summary>
    public int step;
    /// <summary>
    /// Still the smallest date before the first claim, so a login step is open at once.
    /// </summary>
    public DateTime receivedAt;

    public bool IsReached(string groupKey, int step)
    {
        // Steps start at 1, so step 1 reads row 0; the rows must lie in step order.
        var row = Table.ShopProgressPack.GetDatas(groupKey)[step - 1];
        return row.requireType switch
        {
            ShopProgressConditionType.AccountLevel => IsReachedAccountLv(row),
            ShopProgressConditionType.LoginDays => IsNextDay(),
            _ => throw new ArgumentOutOfRangeException(nameof(row.requireType), row.requireType, $"Nothing opens {row.Key}."),
        };
    }

    public bool IsReachedAccountLv(TableShopProgressPackData row) => User.Account.Level >= row.requireParam;

    /// <summary>One step a day.</summary>
    public bool IsNextDay() => FixedDateTime.UtcNow.Date > receivedAt.Date;

    public bool IsReceived(int step) => this.step >= step;

    public bool IsClaimableStep(int step) => step == this.step + 1;

    public TimeSpan GetLeftTimeNextMidnight()
    {
        var now = FixedDateTime.UtcNow;
        return DateTimeUtility.GetNextMidnight(now) - now;
    }

    public void OnClaim()
    {
        step++;
        receivedAt = FixedDateTime.UtcNow;
    }
}
