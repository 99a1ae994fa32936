/*
 * Sets the energy and the time of its last charge, lets it recharge once, and checks both the new
 * balance and the time left over.
 */
using KOL.Vantor.Table;

namespace Tests;

public class RechargeTests : PlayerTests
{
    /// <summary>A term takes 300 seconds, and the limit is that of a new player.</summary>
    [Theory]
    [InlineData(-20, 1000, -17, 100)]
    [InlineData(-1, 1000, 0, 100)]
    [InlineData(0, 1000, 0, 0)]
    [InlineData(5, 1000, 5, 0)]
    [InlineData(-20, 299, -20, 299)]
    [InlineData(-20, 3e9, 0, 0)]
    public void EnergyComesBackUpToTheLimit(int belowLimit, double away, int expected, double restOfTerm)
    {
        // Away for 1000 seconds means three full terms and 100 seconds: 20 below the limit becomes
        // 17 below. With 1 missing it stops at the limit but keeps the 100. At the limit or above,
        // nothing is added and the time starts anew.
        var limit = User.Account.MaxEnergy;
        User.Currency.Energy.Set(limit + belowLimit);
        var now = FixedDateTime.UtcNow;
        User.Currency.SetLastChargeTime(CurrencyKey.Currency_Energy, now.AddSeconds(-away));
        RechargeManager.OnRecharge(new RechargeManager.RechargeData(Table.CurrencyRecharge.Values[0]));
        Assert.Equal(limit + expected, User.Currency.Energy.Balance);
        Assert.Equal(restOfTerm, (now - User.Currency.LastChargeTime[CurrencyKey.Currency_Energy]).TotalSeconds, 3);
    }
}
