/*
 * Checks the before and after values shown when a creature grows: SetNextStatSystem reads the
 * creature's present stats as the after side, and GetDiffStat lists what changed.
 */
namespace Tests;

public class DisplayDiffStatTests : PlayerTests
{
    [Fact]
    public void GrowthChangesWhatItSaysInTheOrderOfTheScreens()
    {
        var creature = User.Creature.Add("Creature_10006");
        var stats = new UIDisplayDiffStat(creature);
        stats.SetNextStatSystem();
        Assert.Empty(stats.GetDiffStat());

        creature.Level.SetLevel(10);
        stats.SetNextStatSystem();
        Assert.Equal([StatType.AttackDamage, StatType.HealthPoint, StatType.Defense], stats.GetDiffStat()[..3]);
        Assert.True(stats.GetAfterStatValue(StatType.HealthPoint) > stats.GetBeforeStatValue(StatType.HealthPoint));

        // Initializing again takes the grown stats as the new starting point, so both sides agree.
        stats.Initialize(creature);
        Assert.Equal(stats.GetAfterStatValue(StatType.HealthPoint), stats.GetBeforeStatValue(StatType.HealthPoint));
    }
}
