/*
 * Tests how timed boosts start, extend, expire and change multipliers. Logic.Boost raises events
 * that the constructor collects as words in heard, and Dispose unsubscribes again. Time moves only
 * through Wait, and expiry is announced by Update.
 */
namespace Tests;

public sealed class BoostTests : PlayerTests
{
    const string Boost = "Boost_00001";

    readonly List<string> heard = [];
    /// <summary>
    /// Kept in fields because unsubscribing needs the same delegates, and a handler left behind
    /// would keep listening after its test.
    /// </summary>
    readonly Action<BoostData> onActivated, onUpdate;
    readonly Action<string> onDeactivated;

    public BoostTests()
    {
        Logic.Boost.OnBoostActivated += onActivated = _ => heard.Add("on");
        Logic.Boost.OnBoostUpdate += onUpdate = _ => heard.Add("longer");
        Logic.Boost.OnBoostDeactivated += onDeactivated = _ => heard.Add("off");
    }

    public override void Dispose()
    {
        Logic.Boost.OnBoostActivated -= onActivated;
        Logic.Boost.OnBoostUpdate -= onUpdate;
        Logic.Boost.OnBoostDeactivated -= onDeactivated;
        base.Dispose();
    }

    [Fact]
    public void TimeAddsUpAndRunsOut()
    {
        Logic.Boost.AddBoost(Boost, 3600);
        Logic.Boost.AddBoost(Boost, 3600);
        Logic.Boost.AddBoost("no such boost", 3600);
        Assert.Equal(1.5f, Logic.Boost.GetBoostMultiplier(BoostType.CreatureXp));
        Assert.Equal(1, Logic.Boost.GetBoostMultiplier(BoostType.Gold));

        // Twice 3600 seconds make 120 minutes, so one is left.
        Wait(TimeSpan.FromMinutes(119));
        Logic.Boost.Update();
        Assert.Equal(TimeSpan.FromMinutes(1), User.Boost.GetBoostData(Boost).GetRemainingTime());
        Wait(TimeSpan.FromMinutes(1));
        // The multiplier falls as soon as time is up, before Update has announced it. Two updates
        // then report "off" only once.
        Assert.Equal(1, Logic.Boost.GetBoostMultiplier(BoostType.CreatureXp));
        Logic.Boost.Update();
        Logic.Boost.Update();
        Assert.Equal(["on", "longer", "off"], heard);
    }

    [Fact]
    public void MoreTimeCountsFromTheOldEnd()
    {
        Logic.Boost.AddBoost(Boost, 60);
        Wait(TimeSpan.FromMinutes(2));
        Logic.Boost.AddBoost(Boost, 240);
        // The first 60 seconds end at minute 1 and 240 more reach minute 5, which leaves 3 at
        // minute 2.
        Assert.Equal(TimeSpan.FromMinutes(3), User.Boost.GetBoostData(Boost).GetRemainingTime());
        Assert.Equal(["on", "on"], heard);
    }

    [Fact]
    public void SomeNeverEnd()
    {
        // Zero seconds means without end, and adding time later does not shorten it.
        Logic.Boost.AddBoost(Boost, 0);
        Logic.Boost.AddBoost(Boost, 60);
        Assert.Equal(TimeSpan.MaxValue, User.Boost.GetBoostData(Boost).GetRemainingTime());
    }
}
