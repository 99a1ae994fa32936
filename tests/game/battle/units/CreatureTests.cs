/*
 * Follows a creature through health changes, death, revival, visibility, energy and reuse from the
 * pool. The tests place creatures, call them directly and run the loop where something needs time,
 * such as fading. A creature placed without a health argument has a maximum of 100, which the
 * expected numbers build on.
 */
namespace Tests;

public class CreatureTests : BattleTests
{
    /// <summary>
    /// Both kinds of change carry the source "test", the name by which RemoveStatsModifier takes
    /// them back.
    /// </summary>
    static StatModifiers<StatType> Health(float amount, StatModType type = StatModType.Add)
    {
        var change = new StatModifiers<StatType>();
        change.Add(StatType.HealthPoint, new StatModifier(amount, type, "test"));
        return change;
    }

    [Fact]
    public void HealthKeepsItsShareOfTheMaximum()
    {
        var creature = Place(Team.Player1);
        creature.healthPoint = 50;
        // The maximum grows from 100 to 200 and health stays at half of it, so 50 becomes 100 and
        // later 50 again.
        creature.AddStatsModifier(Health(100));
        Assert.Equal(100, creature.healthPoint);
        creature.RemoveStatsModifier("test");
        Assert.Equal(50, creature.healthPoint);

        // This buff brings the maximum down to 0, where a share can no longer be worked out from
        // health and maximum. The old share of 0.5 must survive until the maximum returns.
        creature.AddStatsModifier(Health(-1, StatModType.BuffStat));
        creature.RemoveStatsModifier("test");
        Assert.Equal((50f, 0.5f), (creature.healthPoint, creature.HealthRate));
    }

    [Fact]
    public void ADeadCreatureStaysDeadUntilItIsRevived()
    {
        var (killer, target) = (Place(Team.Player1), Place(Team.Player2));
        target.IceshieldCount = 2;
        target.Die(killer, default);
        // Healing must not bring back the dead; that is left to Revive.
        target.TakeHeal(killer);
        Assert.Equal((true, 1, false, false), (target.IsDead(), killer.KillCount, target.Collider.Enabled, target.UIHealthBar.SceneObject.Active));
        Assert.True(target.FSM.IsState(target.FSM.DEAD_STATE));
        // The body fades out over time, so Alpha is checked after the loop has run.
        Loop.Run(2);
        Assert.Equal(0, target.Alpha, 3);

        // A quarter of 100 gives 25 health. The ice shields from before the death are gone, while
        // collider and health bar are back.
        target.Revive(killer, 0.25f);
        Loop.Run(2);
        Assert.Equal((25f, 1f, 0), (target.healthPoint, target.Alpha, target.IceshieldCount));
        Assert.True(target.FSM.IsState(target.FSM.IDLE_STATE) && target.Collider.Enabled && target.UIHealthBar.SceneObject.Active);

        target.Die(killer, default);
        Assert.Equal(2, killer.KillCount);
    }

    [Fact]
    public void WhoIsSavedWhileDyingDoesNotDie()
    {
        var (killer, target) = (Place(Team.Player1), Place(Team.Player2));
        // The handler revives the target while its death is still being handled. The killer gets
        // no kill for it, so the kill must not be credited before the handlers have had their say.
        target.OnDead += source => target.Revive(source, 1);
        target.TakeDamage(killer, 1000, default, "");
        Assert.Equal((100f, 0), (target.healthPoint, killer.KillCount));
    }

    [Fact]
    public void ABlockedRevivalOutlivesTheBuffThatBlocksIt()
    {
        var target = Place(Team.Player2);
        target.AddStatus(Status.BlockRevive);
        // The status has to be there after death, which is when a revival would ask for it.
        target.ImmediatelyDead();
        Assert.True(target.HasStatus(Status.BlockRevive));
    }

    [Fact]
    public void OnlyASideThatSeesTheInvisibleCanAimAtThem()
    {
        var (seeker, hidden) = (Place(Team.Player1), Place(Team.Player2));
        hidden.AddStatus(Status.Invisibility);
        Assert.Equal((false, 0.5f), (hidden.IsTargetable(seeker), hidden.Alpha));
        // The detecting creature is a second one, not the seeker: detection counts for the whole
        // side.
        Place(Team.Player1).AddStatus(Status.InvisibilityDetection);
        Assert.True(hidden.IsTargetable(seeker));
        // NonTargetable wins over detection.
        hidden.AddStatus(Status.NonTargetable);
        Assert.False(hidden.IsTargetable(seeker));
    }

    /// <summary>
    /// The size of the rate counts, not its sign, and a rate of 2 stops at 0 instead of going
    /// below.
    /// </summary>
    [Theory]
    [InlineData(0.3, 70)]
    [InlineData(-0.3, 70)]
    [InlineData(2, 0)]
    public void EnergyIsDrainedWhateverTheSign(float rate, float left)
    {
        var creature = Place(Team.Player1);
        creature.FillEnergy(creature);
        creature.SubEnergyRate(creature, rate);
        Assert.Equal(left, creature.SkillSystem.Energy, 3);
    }

    [Fact]
    public void TheNextBattleStartsAnewWithTheSameObject()
    {
        var (killer, target) = (Place(Team.Player1), Place(Team.Player2));
        target.Die(killer, default);
        killer.IceshieldCount = 3;
        killer.AddStatsModifier(Health(100));
        // As at the end of a battle: everything is back in its pool before it is released.
        ObjectManager.Instance.DespawnAll();
        Units.RemoveAll();
        Assert.Empty(Units.Creatures);

        // Two creatures went back to the pool and two are taken out, so the killer is among them
        // whichever comes first. It now joins the other team and must show none of its kill,
        // shields or extra health.
        var again = new[] { Place(Team.Player2), Place(Team.Player2) };
        Assert.Contains(killer, again);
        Assert.Equal((0, 0, 100f, false), (killer.KillCount, killer.IceshieldCount, killer.healthPoint, killer.HasStatus(Status.BlockRevive)));
    }
}
