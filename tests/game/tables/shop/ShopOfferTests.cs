/*
 * Checks when a shop offer runs out, when it can be bought again and which of its conditions
 * count. Each date is reckoned from one fixed Monday, so the results don't depend on the clock.
 */
using System.Globalization;
using KOL.Vantor.Table;

namespace Tests;

public class ShopOfferTests
{
    /// <summary>
    /// At 10:00 the day has 14 hours left, the week 7 * 24 - 10 and the month 27 * 24 - 10, because
    /// 1 February is 27 days after this date.
    /// </summary>
    static readonly DateTime monday = new(2026, 1, 5, 10, 0, 0, DateTimeKind.Utc);

    [Theory]
    [InlineData(ProductExpireType.TTL, 30, 30)]
    [InlineData(ProductExpireType.TTL, 60, 0)] // Gone exactly at its end.
    [InlineData(ProductExpireType.TTL, 90, 0)]
    [InlineData(ProductExpireType.Daily, 60, 13 * 60)]
    [InlineData(ProductExpireType.Weekly, 0, (7 * 24 - 10) * 60)]
    [InlineData(ProductExpireType.Monthly, 0, (27 * 24 - 10) * 60)]
    public void ExpiresAfterItsTime(ProductExpireType type, int minutesLater, int minutesLeft)
    {
        // The time is in seconds, 3600 for 60 minutes, and counts for TTL alone: the other types
        // end at the next midnight, Monday or first of the month. Past the end the time left stays
        // at zero and doesn't become negative.
        var offer = new TableShopOfferData { expireType = type, expireTime = 3600 };
        var now = monday.AddMinutes(minutesLater);
        Assert.Equal(TimeSpan.FromMinutes(minutesLeft), offer.GetLeftTimeOutTime(monday, now));
        Assert.Equal(minutesLeft == 0, offer.IsTimeOut(monday, now));
    }

    [Theory]
    [InlineData(ProductExpireType.None)]
    [InlineData(ProductExpireType.OfferClose)]
    public void StaysForAsLongAsItIsOffered(ProductExpireType type) => Assert.False(new TableShopOfferData { expireType = type }.IsTimeOut(monday, DateTime.MaxValue));

    [Theory]
    [InlineData(ProductRechargeType.Daily, "2026-01-06")]
    [InlineData(ProductRechargeType.Weekly, "2026-01-12")]
    [InlineData(ProductRechargeType.Monthly, "2026-02-01")]
    [InlineData(ProductRechargeType.InTime, "2026-01-08T11:00")]
    public void CanBeBoughtAgain(ProductRechargeType type, string when)
    {
        // InTime adds the three days to the first date passed, 11:00, and not to the second,
        // 10:00. The calendar types go to the start of the next day, week or month.
        var offer = new TableShopOfferData { rechargeType = type, rechargeDelay = 3 * 86400 };
        Assert.Equal(DateTime.Parse(when, CultureInfo.InvariantCulture), offer.GetNextRechargeTime(monday.AddHours(1), monday, DateTime.MinValue));
    }

    [Fact]
    public void KeepsTheConditionsThatAreSet()
    {
        // The third place is filled and the others keep their defaults, which OnCreate must leave
        // out of ConditionInfos.
        var offer = new TableShopOfferData { taskConditionType_3 = TaskConditionType.TamerLv, taskConditionValue_3 = "5" };
        offer.OnCreate();
        Assert.Equal("5", Assert.Single(offer.ConditionInfos).Value);
    }
}
