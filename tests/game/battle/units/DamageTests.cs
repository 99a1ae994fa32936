/*
 * Checks what becomes of a hit or a heal between the call and the creature's health. Hit sends the
 * damage through TakeDamage and returns what it reports, after defence, special rules, cap and
 * shields have had their turn. Other tests watch the events and counters, including a hit that
 * arrives while another is still being handled.
 */
namespace Tests;

public class DamageTests : BattleTests
{
    static readonly DamageInfo plain = new();

    /// <summary>
    /// The target comes first, then the source; a refused or evaded hit returns 0.
    /// </summary>
    static float Hit(Creature target, Creature source, float damage, DamageInfo info = default) => target.TakeDamage(source, damage, info, "");

    /// <summary>
    /// Adds a flat amount, so a stat that starts at 0 ends up at exactly this value.
    /// </summary>
    static void Change(Creature creature, StatType stat, float by)
    {
        var change = new StatModifiers<StatType>();
        change.Add(stat, new StatModifier(by, StatModType.Add, "test"));
        creature.AddStatsModifier(change);
    }

    /// <summary>
    /// Defence of 1500 halves the hit, and IgnoreDef skips it. NoAppliedDebuffSelf multiplies by
    /// its value, here with no debuffs about, and AllyCount gives 100 * (1 + 0.5 * 1) for one ally.
    /// StunBonus adds nothing because the target is not stunned.
    /// </summary>
    [Theory]
    [InlineData(1500, DamageType.Normal, 0, 50)]
    [InlineData(1500, DamageType.IgnoreDef, 0, 100)]
    [InlineData(0, DamageType.NoAppliedDebuffSelf, 1.5, 150)]
    [InlineData(0, DamageType.AllyCount, 0.5, 150)]
    [InlineData(0, DamageType.StunBonus, 3, 100)]
    public void DefenceAndSpecialRulesWeighTheHit(float defence, DamageType type, float value, float expected)
    {
        var (source, target) = (Place(Team.Player1), Place(Team.Player2, health: 1000));
        // This is the one ally that the AllyCount row counts.
        Place(Team.Player1);
        Change(target, StatType.Defense, defence);

        Assert.Equal(expected, Hit(target, source, 100, new DamageInfo { damageType = type, damageTypeValue = value }), 3);
    }

    [Fact]
    public void CriticalHitsCountAndGrow()
    {
        var (source, target) = (Place(Team.Player1), Place(Team.Player2, health: 1000));
        // The critical hit is worth 1.5 times the damage, and it is counted on both sides.
        Assert.Equal(150, Hit(target, source, 100, new DamageInfo { isCritical = true }));
        Assert.Equal((1, 1), (source.CritDamageGivenCount, target.DamageTakenCount));
    }

    [Fact]
    public void AShieldTakesItsPartFirstAndACapHolds()
    {
        var (source, target) = (Place(Team.Player1), Place(Team.Player2));
        target.ShieldPoint = 30;
        // The cap comes before the shield: 80 is cut to 50, the shield takes 30, and 20 reaches
        // health. In the other order 80 - 30 = 50 would pass the cap whole.
        Assert.Equal(20, Hit(target, source, 80, new DamageInfo { damageCap = 50 }));
        Assert.Equal((0f, 80f), (target.ShieldPoint, target.healthPoint));

        // One ice shield lets a fifth of the hit through and is used up by it.
        target.IceshieldCount = 1;
        Assert.Equal(20, Hit(target, source, 100), 3);
        Assert.Equal(0, target.IceshieldCount);
    }

    /// <summary>
    /// Covers a hit beyond the health, one exactly equal to it, and health already below 1, which
    /// is raised from 0.5 to 1.
    /// </summary>
    [Theory]
    [InlineData(100, 250)]
    [InlineData(100, 100)]
    [InlineData(0.5, 2)]
    public void TheUnkillableKeepOneHealth(float health, float damage)
    {
        var (source, target) = (Place(Team.Player1), Place(Team.Player2));
        target.healthPoint = health;
        target.AddStatus(Status.Unkillable);
        Hit(target, source, damage);
        Assert.Equal(1, target.healthPoint);
    }

    [Fact]
    public void RefusedAndEvadedHitsLeaveNoTrace()
    {
        var (source, target) = (Place(Team.Player1), Place(Team.Player2));
        target.AddStatus(Status.BlockDamage);
        Assert.Equal(0, Hit(target, source, 50));
        target.RemoveStatus(Status.BlockDamage);
        // Evasion this high makes the miss certain, so the test does not depend on luck.
        Change(target, StatType.Evasion, 5);
        Assert.Equal(0, Hit(target, source, 50));
        Assert.Equal((100f, 0), (target.healthPoint, target.DamageTakenCount));
    }

    [Fact]
    public void HitsWithoutEffectAreStillTold()
    {
        var (source, target) = (Place(Team.Player1), Place(Team.Player2));
        var told = 0f;
        source.OnDamageGiven += (_, _, damage) => told += damage;
        // Health stays whole, yet the source's listeners hear of the full 70.
        target.AddStatus(Status.DamageInvalidation);
        Hit(target, source, 70);
        Assert.Equal((100f, 70f), (target.healthPoint, told));
    }

    [Fact]
    public void WhoHitsBackToDeathIsNotKilledTwice()
    {
        var (source, target) = (Place(Team.Player1), Place(Team.Player2));
        var deaths = 0;
        target.OnDead += _ => deaths++;
        // Somebody who is told of the hit strikes at once.
        target.OnDamageTaken += (_, _, _) => Hit(target, source, 1000);
        // The handler's blow of 1000 kills the target inside this hit, which then carries on with
        // a dead target. The call to Die after it comes too late as well. Both must notice the
        // death, or OnDead and the kill count would go up twice.
        Hit(target, source, 10);
        target.Die(source, plain);

        Assert.Equal((1, 1, true), (deaths, source.KillCount, target.IsDead()));
    }

    [Fact]
    public void HealingGoesNoHigherThanFullUnlessItBecomesShield()
    {
        var target = Place(Team.Player1);
        var healed = 0f;
        target.OnHealTaken += (_, _, amount) => healed += amount;
        target.healthPoint = 90;
        // Of the 50, 10 fill health up to 100 and 40 become shield; OnHealTaken reports just the
        // 10 that healed.
        target.TakeHeal(target, 50, isShieldConversion: true);
        Assert.Equal((100f, 40f, 10f), (target.healthPoint, target.ShieldPoint, healed));

        target.healthPoint = 10;
        // A fifth of 100 is 20, raised by half to 30, which takes health from 10 to 40.
        Change(target, StatType.HealRecieved, 0.5f);
        target.TakeHealRate(target, 0.2f);
        Assert.Equal(40, target.healthPoint);
    }
}
