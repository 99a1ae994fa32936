/*
 * Checks what gathers while time passes: the camp's production, the time slices of the offline
 * reward and the rewards for account levels. The camp tests move the clock with Wait and then let
 * UpdateProduction, or Start after an absence, turn the elapsed time into whole cycles.
 * CollectRewards empties the camp and begins a new cycle.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>The camp works in cycles of a minute, 720 at most, and remembers 12 hours of absence.</summary>
public class IdleRewardTests : PlayerTests
{
    static UserIdleReward Camp => User.IdleReward;

    [Fact]
    public void BegunCyclesAreNotLost()
    {
        // 150 seconds make two full cycles and leave 30 seconds of the third. The second update
        // finds no further full cycle and returns false, yet the started one is kept. To the
        // maximum it is 720 * 60 - 150 = 43050 seconds, which is 717 minutes and 30 seconds.
        Wait(TimeSpan.FromSeconds(150));
        Assert.True(Camp.UpdateProduction());
        Assert.False(Camp.UpdateProduction());
        Assert.Equal((2, TimeSpan.FromSeconds(30)), (Camp.GetCurrentCycle(), Camp.GetTimeToNextCycle()));
        Assert.Equal(TimeSpan.FromSeconds(717 * 60 + 30), Camp.GetTimeToMaxCycles());
        Assert.True(Camp.GetCurrentRewards().Find(reward => reward.Key == ItemKey.Item_Gold).Amount >= 20);
    }

    [Fact]
    public void CollectingStartsTheCycleAnew()
    {
        // Collecting from an empty camp does not count towards the day's collections.
        Camp.CollectRewards();
        Assert.Equal(0, Camp.todayCollectCount);
        Wait(TimeSpan.FromSeconds(150));
        Camp.UpdateProduction();
        Camp.CollectRewards();
        Assert.True(User.Currency.GetValue("Currency_Gold") >= 20);
        // The 30 seconds begun before collecting are dropped: the next cycle needs its full minute
        // again.
        Assert.Equal((false, 0, 1, TimeSpan.FromMinutes(1)), (Camp.HasAnyReward(), Camp.currentCycle, Camp.todayCollectCount, Camp.GetTimeToNextCycle()));
    }

    /// <summary>
    /// 72 hours would be 4320 cycles and are cut to 720. A clock that went back five hours gives
    /// none, not a negative number.
    /// </summary>
    [Theory]
    [InlineData(1, 60)]
    [InlineData(24 * 3, 720)]
    [InlineData(-5, 0)]
    public void ItWorksWhileThePlayerIsAway(int hours, int cycles)
    {
        Wait(TimeSpan.FromHours(hours));
        Camp.Start();
        Assert.Equal(cycles, Camp.currentCycle);
        Assert.Equal(cycles > 0, Camp.HasAnyReward());
    }

    [Fact]
    public void TheRestOfALongAbsenceCountsInTheField()
    {
        Wait(TimeSpan.FromHours(6));
        Camp.Start();
        // 360 cycles from the absence and 390 from the field would make 750; the camp stops at
        // 720, and its progress time at 12 hours.
        Wait(TimeSpan.FromHours(6.5));
        Camp.UpdateProduction();
        Assert.Equal((720, TimeSpan.Zero), (Camp.currentCycle, Camp.GetTimeToMaxCycles()));
        Assert.Equal(TimeSpan.FromHours(12), Camp.GetProgressTime());
    }

    /// <summary>Its popup promises so much for each minute; surprises bring other things.</summary>
    [Fact]
    public void AFullChestHoldsTheGoldThatItPromises()
    {
        Wait(TimeSpan.FromHours(12));
        Camp.UpdateProduction();
        var row = Camp.TableIdleRewardData;
        Assert.Equal(row.goldPerPeriod * row.cycleMax, Camp.GetCurrentRewards().Find(static reward => reward.Key == ItemKey.Item_Gold).Amount);
    }

    [Fact]
    public void UnevenTimesEndWhereTheyShould()
    {
        var times = User.OfflineReward.CreateIrregularTimeSlices(Monday, Monday.AddHours(2), 5);
        Assert.Equal(5, times.Count);
        Assert.Equal(Monday, times[0]);
        Assert.Equal(times.Order(), times);
        // The last two of the five slices both lie at the end of the span, with a millisecond left
        // for rounding. A span of no length puts each slice at its start.
        Assert.All(times[3..], time => Assert.Equal(Monday.AddHours(2), time, TimeSpan.FromMilliseconds(1)));
        Assert.Equal([Monday, Monday], User.OfflineReward.CreateIrregularTimeSlices(Monday, Monday, 2));
    }

    [Fact]
    public void LevelsOfTheTamerEarnRewards()
    {
        Assert.False(User.ProgressReward.HasClaimableReward());
        User.Account.AddLevel(8);
        Assert.True(User.ProgressReward.HasClaimableReward());
        // Only the reward for level 5 is within reach after these levels, so claiming it leaves
        // nothing claimable and 10 stays unclaimed.
        User.ProgressReward.Claim(5);
        Assert.Equal((true, false, false), (User.ProgressReward.IsClaimed(5), User.ProgressReward.IsClaimed(10), User.ProgressReward.HasClaimableReward()));
    }
}
