/*
 * Works out an offer's dates from its row: taskType decides the start, rechargeType the restocks
 * and expireType the end. GetStockTime and GetLastRechargeTime read the clock themselves, while
 * the other methods that need the time are given it. IsTimeOut asks HasTimeOut first and
 * GetLeftTimeOutTime second, so a new expiry kind has to be added to both switches.
 */
namespace KOL.Vantor.Table;

// When an offer comes, goes and can be bought again. What was never bought has the smallest of all dates.
public partial class TableShopOfferData
{
    /// <summary>
    /// The first condition value is read as a date only for OnTime; with any other task type the
    /// stock time is the moment of the call.
    /// </summary>
    public DateTime GetStockTime() => taskType == TaskType.OnTime ? DateTimeUtility.ParseToUTC(taskConditionValue_1) : FixedDateTime.UtcNow;

    /// <summary>Whether a popup may praise it already.</summary>
    public bool IsPassedOfferDelay(DateTime now, DateTime activateAt) => !HasOfferDelay || now >= activateAt.AddSeconds(offerDelay);

    /// <summary>Whether the shop lists it after so many popups.</summary>
    public bool IsOnSale(int totalOfferCount) => totalOfferCount >= offerForSale;

    /// <summary>
    /// The calendar kinds count from the activation, InTime from the last purchase: with a
    /// rechargeDelay of 3600, a purchase at 10:00 gives 11:00. Kinds without an arm never recharge,
    /// which MaxValue stands for.
    /// </summary>
    public DateTime GetNextRechargeTime(DateTime now, DateTime activatedAt, DateTime lastPurchasedAt) => rechargeType switch
    {
        ProductRechargeType.Daily => DateTimeUtility.GetNextMidnight(activatedAt),
        ProductRechargeType.Weekly => DateTimeUtility.GetNextMonday(activatedAt),
        ProductRechargeType.Monthly => DateTimeUtility.GetNextMonthFirst(activatedAt),
        ProductRechargeType.InTime => (lastPurchasedAt == DateTime.MinValue ? now : lastPurchasedAt).AddSeconds(rechargeDelay),
        _ => DateTime.MaxValue,
    };

    /// <summary>When the current period of sales began.</summary>
    public DateTime GetLastRechargeTime()
    {
        var now = FixedDateTime.UtcNow;
        // Kinds without a calendar period, InTime among them, begin at the moment of the call.
        return rechargeType switch
        {
            ProductRechargeType.Daily => DateTimeUtility.GetLastMidnight(now),
            ProductRechargeType.Weekly => DateTimeUtility.GetLastMonday(now),
            ProductRechargeType.Monthly => DateTimeUtility.GetLastFirstDayInMonth(now),
            _ => now,
        };
    }

    public bool HasTimeOut() => expireType switch
    {
        ProductExpireType.None or ProductExpireType.OfferClose => false,
        ProductExpireType.TTL or ProductExpireType.Daily or ProductExpireType.Weekly or ProductExpireType.Monthly => true,
        _ => throw NoExpiry(),
    };

    /// <summary>
    /// The time left stops at zero, so zero itself has to count as over: activated at 12:00 with a
    /// TTL of 600 seconds, the offer is out at 12:10.
    /// </summary>
    public bool IsTimeOut(DateTime activatedAt, DateTime now) => HasTimeOut() && GetLeftTimeOutTime(activatedAt, now) <= TimeSpan.Zero;

    /// <summary>Never below zero.</summary>
    public TimeSpan GetLeftTimeOutTime(DateTime activatedAt, DateTime now) => expireType switch
    {
        ProductExpireType.None or ProductExpireType.OfferClose => TimeSpan.MaxValue,
        ProductExpireType.TTL => DateTimeUtility.GetRemainingTime(now, activatedAt.AddSeconds(expireTime)),
        ProductExpireType.Daily => DateTimeUtility.GetRemainingTime(now, DateTimeUtility.GetNextMidnight(activatedAt)),
        ProductExpireType.Weekly => DateTimeUtility.GetRemainingTime(now, DateTimeUtility.GetNextMonday(activatedAt)),
        ProductExpireType.Monthly => DateTimeUtility.GetRemainingTime(now, DateTimeUtility.GetNextMonthFirst(activatedAt)),
        _ => throw NoExpiry(),
    };

    /// <summary>
    /// Returns the exception instead of throwing it, so that a switch arm can throw it as its
    /// value.
    /// </summary>
    ArgumentOutOfRangeException NoExpiry() => new(nameof(expireType), expireType, $"{Key} can't expire that way.");
}
