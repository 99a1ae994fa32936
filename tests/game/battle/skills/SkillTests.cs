/*
 * Covers how a skill runs from its start to its end: triggers, delays, repeats, volleys, energy,
 * channels and cancels. The tests describe one or two skills through Give, place a caster and
 * enemies, and mostly start the skill by hand with UseSkillActions. Then they run the loop for
 * spans that fall just before or after the moment when something is due, and count the hits. A
 * skill may be started again on the same caster, so later counts include the earlier hits.
 */
using KOL.Vantor.Table;

namespace Tests;

public class SkillTests : SkillFixture
{
    [Fact]
    public void APassiveThatHurtsDoesNotSetItselfOff()
    {
        Give([new() { Key = "Thorns", skillType = SkillType.Passive, actions = ["Sting"], triggerEvents = [SkillTriggerEvent.ON_DEAL_DAMAGE] }], [Strike("Sting")]);
        var (caster, enemy) = (Caster(), Enemy());
        enemy.TakeDamage(caster, 5, default, "");
        // The blow above is one hit and the sting it sets off is the second. If the sting counted
        // as a trigger, the number would keep growing.
        Assert.Equal(2, enemy.DamageTakenCount);
    }

    [Fact]
    public void ADelayFollowsTheSpeedOfTheBattleAndCanBeCancelled()
    {
        Give([new() { Key = "Late", skillType = SkillType.Passive, actions = ["Hit"], delay = 0.5f }], [Strike("Hit")]);
        var (caster, enemy) = (Caster(), Enemy());
        // The delay of 0.5 seconds passes in 0.25 at double speed: it is still running after 0.2
        // and over after 0.3.
        App.TimeScale = 2;
        FirstPassive(caster).UseSkillActions(null, null);
        Loop.Run(0.2f);
        Assert.Equal((0, false), (enemy.DamageTakenCount, FirstPassive(caster).IsComplete()));
        Loop.Run(0.1f);
        Assert.Equal((1, true), (enemy.DamageTakenCount, FirstPassive(caster).IsComplete()));

        FirstPassive(caster).UseSkillActions(null, null);
        FirstPassive(caster).Cancel();
        Loop.Run(1);
        Assert.Equal(1, enemy.DamageTakenCount);
    }

    /// <summary>
    /// A duration of 2.5 with a cycle of 1 has room for strikes at 0, 1 and 2, so each enemy takes
    /// 3. After the second start only the immediate strike lands, which makes 4, because the
    /// release stops the rest.
    /// </summary>
    [Fact]
    public void AnInstantActionRepeatsForItsDuration()
    {
        Give([new() { Key = "Rain", skillType = SkillType.Passive, actions = ["Drop"] }],
            [new() { Key = "Drop", actionType = SkillActionType.Instant, actionTarget = "All", effects = ["Strike"], effectDuration = 2.5f, effectCycle = 1 }]);
        var (caster, a, b) = (Caster(), Enemy(), Enemy(3));
        FirstPassive(caster).UseSkillActions(null, null);
        Loop.Run(5);
        Assert.Equal((3, 3), (a.DamageTakenCount, b.DamageTakenCount));

        // What a released creature has begun ends with it.
        FirstPassive(caster).UseSkillActions(null, null);
        caster.Release();
        Loop.Run(5);
        Assert.Equal(4, a.DamageTakenCount);
    }

    [Fact]
    public void VolleysFlyToEachTargetAndEndThere()
    {
        Give([new() { Key = "Salvo", skillType = SkillType.Passive, actions = ["Throw"] }],
            [new() { Key = "Throw", objectType = SkillObjectType.Projectile, skillObjectKey = "Ball", skillObjectCount = 3, skillObjectInterval = 0.2f, actionTarget = "All", effects = ["Strike"], targetSocket = UnitTransformSocket.Body }]);
        var (caster, a, b) = (Caster(), Enemy(), Enemy(4));
        FirstPassive(caster).UseSkillActions(null, null);
        // Three balls leave 0.2 seconds apart, and each flies for 0.5. Nothing has arrived by now,
        // though all of them are on their way.
        Loop.Run(0.45f);
        Assert.Equal(0, a.DamageTakenCount);
        Loop.Run(1);
        Assert.Equal((3, 3), (a.DamageTakenCount, b.DamageTakenCount));
        Assert.Empty(World.FindAll<SkillObject>());
    }

    [Fact]
    public void AnActiveSkillSpendsItsEnergyOnlyWhenItFindsATarget()
    {
        Give([new() { Key = "A", skillType = SkillType.Active, priority = 2, actions = ["Hit"] }, new() { Key = "B", skillType = SkillType.Active, priority = 1, actions = ["Hit"] }], [Strike("Hit")]);
        var caster = Caster(2);
        var system = caster.SkillSystem;
        system.FillEnergy();
        // The energy is full, but there is no enemy yet, so no skill is offered.
        Assert.Null(system.FindAvailable(true));

        var enemy = Enemy();
        var used = new List<string>();
        for (var i = 0; i < 3; i++)
        {
            system.FillEnergy();
            var skill = system.FindAvailable(true);
            used.Add(skill.Key);
            system.Use(enemy, skill);
            Assert.Equal(0, system.Energy);
        }
        // The lower priority number goes first. After that the skills take turns, or B would be
        // used three times.
        Assert.Equal(["B", "A", "B"], used);
        caster.AddStatus(Status.BlockSkill);
        system.FillEnergy();
        // Energy and a target are both there, so only the status holds the skill back.
        Assert.Null(system.FindAvailable(true));
    }

    [Fact]
    public void EnoughDamageBreaksAChannelButOnlyWhileItLasts()
    {
        // The stun that a broken channel puts on its caster is looked up under this key.
        Tables.Set(new TableBuff([new() { Key = "Buff_300101", type = BuffType.Status, status = Status.Stun }]));
        Give([new() { Key = "Chant", skillType = SkillType.Active, actions = ["Channel"] }],
            [new() { Key = "Channel", actionType = SkillActionType.Channeling, channelingDuration = 4, cancelHpRate = 0.1f, actionTarget = "Near" }]);
        var (caster, enemy) = (Caster(), Enemy());
        var chant = caster.SkillSystem.ActiveSkills[0];

        chant.UseSkillActions(null, null);
        caster.TakeDamage(enemy, 90, default, "");
        // The channel breaks after a loss of 0.1 * 1000 = 100 health. After 90 the gauge has 10
        // left.
        Assert.Equal(10, caster.ChannelingGauge, 3);
        chant.Cancel();
        // Together with the first blow this makes 180, but the channel has been cancelled, so the
        // damage no longer counts towards a stun.
        caster.TakeDamage(enemy, 90, default, "");
        Assert.Equal((0f, false), (caster.ChannelingGauge, caster.HasStatus(Status.Stun)));

        chant.UseSkillActions(null, null);
        // One more than the 100 that a new channel can bear.
        caster.TakeDamage(enemy, 101, default, "");
        Assert.True(caster.HasStatus(Status.Stun));
        Loop.Run(3.1f);
        Assert.False(caster.HasStatus(Status.Stun));

        // Held twice, and cancelled after its end: nothing of it stays.
        for (var i = 0; i < 2; i++) chant.UseSkillActions(null, null);
        Loop.Run(4.1f);
        chant.Cancel();
        Assert.Empty(World.FindAll<UIBossSubHud>());
    }

    [Fact]
    public void WhoeverDiesOfItsOwnFirstStrikeDoesNotStrikeAgain()
    {
        // With such a factor the caster's own strike of 10 comes back hard enough to kill it,
        // despite its 1000 health.
        Tables.Set(new TableBuff([new() { Key = "Mirror", type = BuffType.Status, group = "REFLECT", status = Status.Reflect, reflectFactor = 1000 }]));
        Give([new() { Key = "Combo", skillType = SkillType.Active, actions = ["One", "Two"], cancelTiming = SkillCancelTiming.CasterDead }], [Strike("One"), Strike("Two")]);
        var (caster, enemy) = (Caster(), Enemy());
        enemy.TakeBuff(enemy, "Mirror", 9, 0);
        caster.SkillSystem.ActiveSkills[0].UseSkillActions(null, null);
        Loop.Run(1);
        // A count of 1 shows that "Two" never landed: the caster's death has ended the skill
        // between its actions.
        Assert.Equal((true, 1), (caster.IsDead(), enemy.DamageTakenCount));
    }
}
