/*
 * Takes creatures from the game's own tables instead of made-up ones and checks promises that
 * their skills have to keep. WhoHas picks the rows by what their skills do, so a new creature with
 * such a skill is tested without any change here. Meet starts a bout of one against one and
 * switches both state machines off, after which the tests use the skills or cause the deaths
 * themselves.
 */
using KOL.Vantor.Table;
using KOL.Vantor.Table.Checks;

namespace Tests;

/// <summary>Creatures with the skills that the tables give them, one against one.</summary>
public class OwnSkillTests : WorldTests
{
    /// <summary>
    /// The gap between the edges of the two bodies. The radii are added to it, so large creatures
    /// are tested at the same closeness as small ones.
    /// </summary>
    const float HandToHand = 0.6f;
    const float NeverMisses = 2;
    const float AllIsOver = 8;

    public OwnSkillTests()
    {
        UtilRandom.Initialize();
        // A fixed seed makes the random rolls the same in each run.
        UtilRandom.Seed = 1;
        BareMap.Open();
    }

    public override void Dispose()
    {
        // Or everybody in the next test would fight too.
        GameManager.Instance.Release();
        base.Dispose();
    }

    /// <summary>
    /// The test runner asks for these rows before it creates the test class, so they can't depend
    /// on the constructor.
    /// </summary>
    static IEnumerable<TheoryDataRow<string>> WhoHas(Func<TableSkillData, bool> skill) => Table.Creature.Values
        .Where(row => row.skills.Exists(key => skill(Table.Skill.GetData(key))))
        .Select(row => new TheoryDataRow<string>(row.Key));

    public static IEnumerable<TheoryDataRow<string>> Splashers => WhoHas(skill => skill.skillType == SkillType.Active
        && skill.actions.Exists(key => Table.SkillAction.GetData(key) is { objectType: SkillObjectType.Zone, spawnPosition: SpawnPosition.Self }));

    public static IEnumerable<TheoryDataRow<string>> Risers => WhoHas(skill => skill.TriggerContains(SkillTriggerEvent.ON_UNIT_DEATH)
        && skill.Effects().Any(effect => effect.effectType == SkillEffectType.Revive));

    /// <summary>Both do only what the test makes them do.</summary>
    static (Creature Left, Creature Right) Meet(string creature)
    {
        Bout.Begin([Info(creature)], [Info("Creature_10001")]);
        var both = UnitManager.Instance.Creatures.ToList();
        foreach (var one in both) one.FSM.Enabled = false;
        return (both[0], both[1]);
    }

    static UnitInfo Info(string key) => new() { guid = key, key = key, level = 1, rank = 1, skillLevels = Table.Creature.GetData(key).skills.ConvertAll(_ => 1) };

    [Theory, MemberData(nameof(Splashers))]
    public void WhatGoesOffAllAroundReachesWhoeverStandsHandToHand(string creature)
    {
        var (caster, enemy) = Meet(creature);
        caster.StatSystem.Precision.SetBaseValue(NeverMisses);
        var (move, reach) = (caster.SkillSystem.ActiveSkills[0], caster.Radius + enemy.Radius + HandToHand);
        // An area that is shifted to one side would still hit from some directions, so the enemy
        // stands on all four.
        foreach (var side in new[] { Vector3.UnitX, Vector3.UnitY, -Vector3.UnitX, -Vector3.UnitY })
        {
            enemy.Warp(caster.Position + side * reach);
            var before = enemy.DamageTakenCount;
            move.UseSkillActions(null, null);
            Loop.Run(2);
            Assert.True(enemy.DamageTakenCount > before, $"It missed somebody at {side}.");
            move.Cancel();
            // Lets what is left of the move run out, so that it can't be counted as a hit on the
            // next side.
            Loop.Run(AllIsOver);
        }
    }

    [Theory, MemberData(nameof(Risers))]
    public void WhoeverAFriendHasSavedCanStillSaveItself(string creature)
    {
        var (riser, enemy) = Meet(creature);
        riser.TakeBuff(riser, "Buff_101001", 99, 0);
        var lives = 0;
        // Counts deaths. The riser comes back after the first by one means and after the second by
        // the other, and the third is final, which gives 3. The limit of 9 ends the loop if it
        // kept coming back.
        for (; lives < 9 && riser.IsAlive(); lives++)
        {
            riser.Die(enemy, default);
            Loop.Run(0.5f);
        }
        Assert.Equal(3, lives);
    }
}
