/*
 * Checks the set of statuses a StatusSystem holds and the event it raises when that set changes.
 * No creature or loop is needed.
 */
namespace Tests;

public class StatusTests
{
    [Fact]
    public void DisarmedStandsForItsTwoParts()
    {
        var system = new StatusSystem();
        system.Initialize();
        Assert.Equal((false, "UnlimitSight"), (system.HasStatus(Status.NotSet), system.GetActiveStatuses()));

        // Disarmed is BlockAttack and BlockSkill together, so losing either part ends it.
        system.AddStatus(Status.Disarmed);
        Assert.True(system.HasStatus(Status.BlockAttack) && system.HasStatus(Status.BlockSkill) && system.HasStatus(Status.Disarmed));
        system.RemoveStatus(Status.BlockSkill);
        Assert.False(system.HasStatus(Status.Disarmed));

        // SetStatus replaces the whole set, UnlimitSight included, where AddStatus would join it.
        system.SetStatus(Status.Stun);
        Assert.Equal("Stun", system.GetActiveStatuses());
        system.Release();
        Assert.Equal((true, "NotSet"), (system.HasStatus(Status.NotSet), system.GetActiveStatuses()));
    }

    [Fact]
    public void EveryChangeIsTold()
    {
        var system = new StatusSystem();
        var changes = 0;
        system.OnStatusChanged += () => changes++;
        // Adding NotSet changes nothing and is not told, so the count is two.
        system.AddStatus(Status.NotSet);
        system.AddStatus(Status.Root);
        system.RemoveStatus(Status.Root);
        Assert.Equal(2, changes);
    }
}
