/*
 * Checks the number that sums up how strong stats, creatures, players and stage enemies are.
 * CalculatePowerFromStats works on bare stats, while GetPlayerPower and GetEnemyPower work on
 * whole teams. Changes to the player's creatures are announced through a static event.
 */
namespace Tests;

public class CombatPowerTests : PlayerTests
{
    [Fact]
    public void SharesOfAPointAreCut()
    {
        var stats = new UnitStatSystem();
        stats.Base(default);
        Assert.Equal(0, CombatPower.CalculatePowerFromStats(stats));
        stats.HealthPoint.SetBaseValue(10);
        Assert.Equal(4, CombatPower.CalculatePowerFromStats(stats));
        stats.Resistance.SetBaseValue(0.1f);
        // The cut comes after adding: 4.7 for health and 8.9 for resistance make 13.6 and so 13.
        // Cutting each share first would give 12.
        Assert.Equal((470 + 890) / 100, CombatPower.CalculatePowerFromStats(stats));
        Assert.Equal([0, 16370], new List<int>[] { [], [1, 2] }.Select(CombatPower.GetSkillHash));
    }

    [Fact]
    public void ItGrowsWithTheCreatures()
    {
        List<int> heard = [];
        // The delegate is kept in a variable so that the same one can be removed. The event is
        // static and would otherwise go on calling this list in later tests.
        CombatPower.CombatPowerChangeHandler listener = heard.Add;
        CombatPower.OnCombatPowerChanged += listener;
        var first = User.Creature.Add("Creature_10006");
        User.Creature.Add("Creature_10006");
        first.Level.SetLevel(5);
        CombatPower.OnCreatureLevelUp(first.Guid);
        CombatPower.OnCombatPowerChanged -= listener;

        Assert.Equal([heard[0], heard[0] * 2], heard[..2]);
        Assert.True(heard[2] > heard[1]);
        Assert.Equal(heard[2], CombatPower.GetPlayerPower());
        // The same creatures count the same as enemies, and the empty slot in front adds nothing.
        Assert.Equal(heard[2], CombatPower.GetEnemyPower([default, .. User.Creature.CachedCreatureDatas.Select(UnitInfo.Convert)]));
    }

    /// <summary>Nobody should look weak who isn't.</summary>
    [Fact]
    public void WhatAStageGivesItsCreaturesCounts()
    {
        var stage = Table.FieldStage.GetData(20, 1);
        var enemies = stage.CreateSlotInfos().Select(static slot => slot.unitInfo).ToList();
        Assert.True(CombatPower.GetEnemyPower(enemies, stage) > CombatPower.GetEnemyPower(enemies) * 1.2f);
    }

    /// <summary>One of them fights beside a creature that follows from the player's first.</summary>
    [Theory]
    [InlineData("Creature_10002")]
    [InlineData("Creature_10006")]
    [InlineData("Creature_10010")]
    public void BehindTheMoonEachOpponentLooksStronger(string first)
    {
        User.Creature.Add(first);
        var powers = Table.FieldStage.Values.Where(static stage => stage.campaignLevel >= 30)
            .Select(static stage => CombatPower.GetEnemyPower(stage.CreateSlotInfos().Select(static slot => slot.unitInfo), stage)).ToList();
        // Distinct makes the order strict: two stages of equal power would shorten the expected
        // list and fail, as would a later stage that is weaker.
        Assert.Equal(powers.Distinct().Order(), powers);
    }

    [Fact]
    public void ThePowerOfOthersIsTheirOwn()
    {
        User.Creature.Add("Creature_10006");
        var own = CombatPower.GetPlayerPower();
        // Asking for another player's power must not replace the own one, which is read again
        // afterwards.
        Assert.Equal(0, CombatPower.GetPlayerPower(NewPlayer.Other()));
        Assert.Equal(own, CombatPower.GetPlayerPower());
    }
}
