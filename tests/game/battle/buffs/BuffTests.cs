/*
 * Tests buffs on creatures placed by hand, with a small table of buffs that the constructor sets
 * before any test runs. The tests give buffs with TakeBuff, whose third argument is the duration
 * in seconds, let the loop run and compare health, stats, states or the list of buffs. The
 * expected numbers rest on creatures that have 100 health unless a test says otherwise.
 */
using KOL.Vantor.Table;

namespace Tests;

public class BuffTests : BattleTests
{
    /// <summary>
    /// The factor is a share of the full health, not of what is left: 0.05 takes 50 from 1000 with
    /// each hit.
    /// </summary>
    static TableBuffData Poison(string key, float factor) =>
        new() { Key = key, type = BuffType.Damage, buffKind = BuffKind.Debuff, group = "DOT", damageFactor = factor };

    static TableBuffData Drag(string key, float value) =>
        new() { Key = key, type = BuffType.Stat, buffKind = BuffKind.Debuff, group = "SLOW", statType = StatType.MoveSpeed, statModType = StatModType.BuffStat, statValue = value };

    /// <summary>
    /// Sharp is the one that can be stacked, and it has no group; the others have one, and there
    /// the stronger drives out the weaker.
    /// </summary>
    public BuffTests() => Tables.Set(new TableBuff(
    [
        Poison("Weak", 0.01f), Poison("Strong", 0.05f), Drag("Slow", -0.1f), Drag("Slower", -0.3f),
        new() { Key = "Sharp", type = BuffType.Stat, buffKind = BuffKind.Buff, statType = StatType.AttackDamage, statModType = StatModType.Mul, statValue = 0.5f, isStackable = true },
        new() { Key = "Guard", type = BuffType.Shield, buffKind = BuffKind.Buff, group = "SHIELD", shieldFactor = 0.3f },
        new() { Key = "Phoenix", type = BuffType.Revive, buffKind = BuffKind.Buff, group = "REVIVE", revivalFactor = 0.5f },
        new() { Key = "Numb", type = BuffType.State, buffKind = BuffKind.Debuff, group = "STUN", stateName = "Paralysis" },
        new() { Key = "Shared", type = BuffType.Protection, buffKind = BuffKind.Buff, group = "PROTECTION", protectionFactor = 0.3f },
        new() { Key = "Mirror", type = BuffType.Status, buffKind = BuffKind.Buff, group = "REFLECT", status = Status.Reflect, reflectFactor = 0.5f },
    ]));

    [Fact]
    public void PoisonHurtsAtOnceAndThenOnceASecond()
    {
        var (source, target) = (Place(Team.Player1), Place(Team.Player2, health: 1000));
        target.TakeBuff(source, "Strong", 2.5f, 0);
        Loop.RunFrame();
        Assert.Equal(950, target.healthPoint, 2);
        Loop.Run(10);
        // In 2.5 seconds the poison hits at 0, 1 and 2, which makes 1000 - 3 * 50 = 850.
        Assert.Equal((850f, false), (MathF.Round(target.healthPoint), target.HasBuff("Strong")));
    }

    [Fact]
    public void RenewedInEachFramePoisonStillHurtsOnceASecond()
    {
        var (source, target) = (Place(Team.Player1), Place(Team.Player2, health: 1000));
        // 90 frames are 1.5 seconds, so hits are due at 0 and at 1. If renewing the buff restarted
        // its clock, there would be a hit in each frame or none after the first.
        for (var i = 0; i < 90; i++)
        {
            target.TakeBuff(source, "Strong", 3, 0);
            Loop.RunFrame();
        }
        Assert.Equal(2, target.DamageTakenCount);
    }

    [Fact]
    public void ABuffThatIsGivenAgainAsItEndsStillWorks()
    {
        var target = Place(Team.Player2);
        target.TakeBuff(target, "Mirror", 9, 0);
        // No frame runs between the end of the first buff and the start of the second, so clearing
        // up the first must not take the status or the place in the list from the second.
        target.RemoveBuff("Mirror");
        target.TakeBuff(target, "Mirror", 9, 0);
        Loop.RunFrame();
        Assert.Equal((true, 1), (target.HasStatus(Status.Reflect), target.BuffSystem.Buffs.Count));
    }

    [Theory]
    [InlineData("Weak", "Strong")]
    [InlineData("Slow", "Slower")]
    public void OnlyTheStrongerOfAGroupStays(string weak, string strong)
    {
        var (source, target) = (Place(Team.Player1), Place(Team.Player2));
        Assert.NotNull(target.TakeBuff(source, weak, 3, 0));
        Assert.NotNull(target.TakeBuff(source, strong, 3, 0));
        // The weaker one is refused while the stronger runs. Slower has the lower value, -0.3
        // against -0.1, so strength goes by the size of the effect and not by the plain number.
        Assert.Null(target.TakeBuff(source, weak, 3, 0));
        Assert.Equal([strong], target.BuffSystem.Buffs.Select(buff => buff.Key));
    }

    [Fact]
    public void AtMostTenCanBeStacked()
    {
        var target = Place(Team.Player1);
        for (var i = 0; i < 10; i++) Assert.NotNull(target.TakeBuff(target, "Sharp", 1, 0));
        Assert.Null(target.TakeBuff(target, "Sharp", 1, 0));
        // The limit doesn't keep out a buff with another key.
        Assert.NotNull(target.TakeBuff(target, "Guard", 1, 0));
        Loop.Run(1.1f);
        // All ten have run out after a second, and the attack damage has to be back at its 10 with
        // nothing left over from the stack.
        Assert.Equal((10f, 0), (target.StatSystem.AttackDamage.Value, target.BuffSystem.Buffs.Count));
    }

    [Fact]
    public void ABrokenShieldEndsItsBuff()
    {
        var (source, target) = (Place(Team.Player1), Place(Team.Player2));
        target.TakeBuff(source, "Guard", 100, 0);
        // The shield holds 0.3 of 100 health, so it takes 30 of the 50 and the other 20 leave 80.
        // The buff goes with it, long before its 100 seconds are over.
        target.TakeDamage(source, 50, default, "");
        Loop.RunFrame();
        Assert.Equal((80f, 0f, false), (target.healthPoint, target.ShieldPoint, target.HasBuff("Guard")));
    }

    [Fact]
    public void ThePhoenixRisesOnce()
    {
        var (source, target) = (Place(Team.Player1), Place(Team.Player2));
        // Without an end in time, only its use can remove the buff.
        target.TakeBuff(source, "Phoenix", float.PositiveInfinity, 0);
        target.TakeDamage(source, 1000, default, "");
        Assert.Equal(50, target.healthPoint);
        target.TakeDamage(source, 1000, default, "");
        Assert.True(target.IsDead());
    }

    [Fact]
    public void AStolenBuffRunsOnForTheTimeItHadLeft()
    {
        var (thief, target) = (Place(Team.Player1), Place(Team.Player2));
        target.TakeBuff(target, "Sharp", 5, 0);
        Loop.Run(2);
        thief.BuffSystem.Steal(target, 0);
        Loop.RunFrame();
        Assert.Equal((false, true), (target.HasBuff("Sharp"), thief.HasBuff("Sharp")));
        // Of 5 seconds 2 had passed, so the thief gets 3 and not a fresh 5.
        Assert.Equal(3, thief.BuffSystem.Buffs[0].Duration, 1);
    }

    [Fact]
    public void TheNumbedComeToTwoFramesAfterItEnds()
    {
        var target = Place(Team.Player1);
        target.TakeBuff(target, "Numb", 1, 0);
        Loop.Run(0.9f);
        Assert.True(target.FSM.IsState(target.FSM.PARALYSIS_STATE));
        while (target.HasBuff("Numb")) Loop.RunFrame();
        Assert.True(target.FSM.IsState(target.FSM.CC_FINISHED_STATE));
        Loop.Run(3 / 60f);
        Assert.True(target.FSM.IsState(target.FSM.IDLE_STATE));
    }

    [Fact]
    public void ProtectorsAndMirrorsTakeTheirShareOnlyOnce()
    {
        var (attacker, target, friend) = (Place(Team.Player1), Place(Team.Player2), Place(Team.Player2));
        foreach (var mirror in new[] { attacker, target }) mirror.TakeBuff(mirror, "Mirror", 9, 0);
        target.TakeBuff(friend, "Shared", 9, 0);
        target.TakeDamage(attacker, 10, default, "");
        // Of the 10 the friend takes 0.3, which is 3, and the target 7. The target's mirror
        // returns half of its 7, so the attacker loses 3.5. The attacker has a mirror too, but
        // reflected damage isn't reflected again.
        Assert.Equal((93f, 97f, 96.5f), (target.healthPoint, friend.healthPoint, attacker.healthPoint));
    }
}
