/*
 * Follows the things that a skill throws or lays: projectiles, zones and lasers. Throw sets up one
 * action with one object and returns the caster's skill, which the test then starts by hand after
 * placing an enemy. The loop is run in short spans, between which the enemy is moved or the skill
 * cancelled. Flying, the number of hits and the status of the enemy tell what the object did and
 * whether it is gone.
 */
using KOL.Vantor.Table;

namespace Tests;

public class SkillObjectTests : SkillFixture
{
    /// <summary>One object, thrown or laid by a skill without clips.</summary>
    Skill Throw(SkillObjectType type, TableSkillObjectData thing, EffectTiming timing = EffectTiming.None, bool cancelOnExit = false, bool destroyOnCancel = false, string effect = "Strike")
    {
        Give(new TableSkillActionData
        {
            Key = "Throw",
            objectType = type,
            skillObjectKey = "Thing",
            skillObjectCount = 1,
            actionTarget = "Near",
            effects = [effect],
            spawnPosition = type == SkillObjectType.Zone ? SpawnPosition.Target : SpawnPosition.Self,
            targetSocket = UnitTransformSocket.Foot,
            effectTiming = timing,
            effectCycle = 0.5f,
            cancelOnExit = cancelOnExit,
            destroyOnCancel = destroyOnCancel,
        }, new TableSkillEffectData { Key = "Root", effectType = SkillEffectType.Status, effectTarget = "Hit", status = Status.Root });
        // Must follow Give, which sets this table itself with its own row and would overwrite the
        // thing.
        Tables.Set(new TableSkillObject([thing]));
        return FirstPassive(Caster());
    }

    static TableSkillObjectData Thing(MovementType movement, float lifetime, DestroyTiming ends = DestroyTiming.DurationEnded) =>
        new() { Key = "Thing", prefabName = "Ball", movementType = movement, speed = 10, lifetime = lifetime, destroyTiming = ends };

    /// <summary>
    /// Null when nothing is in the air. More than one object makes it throw, so it also checks that
    /// only one was made.
    /// </summary>
    static SkillObject Flying => World.FindAll<SkillObject>().SingleOrDefault();

    /// <summary>
    /// With a speed of 10 it is near 9 after 0.9 seconds. It is gone by 1.1 although its lifetime
    /// is 2. The enemy at 30 gives the direction but is too far away to be hit.
    /// </summary>
    [Fact]
    public void StraightFlightsLastHalfOfTheirLifetime()
    {
        var skill = Throw(SkillObjectType.Projectile, Thing(MovementType.Direct, 2));
        Enemy(30);
        skill.UseSkillActions(null, null);
        Loop.Run(0.9f);
        Assert.InRange(Flying.Position.X, 8.5f, 9.2f);
        Loop.Run(0.2f);
        Assert.Null(Flying);
    }

    [Fact]
    public void AZoneHitsWhoStandsInItAgainAndAgain()
    {
        var skill = Throw(SkillObjectType.Zone, Thing(MovementType.Stop, 9), EffectTiming.OnUpdate);
        var enemy = Enemy();
        // Starts the skill from within the frame, so the first hit is counted in that same frame.
        Scheduler.Call(0, () => skill.UseSkillActions(null, null));
        Loop.RunFrame();
        Assert.Equal(1, enemy.DamageTakenCount);
        // With a cycle of 0.5 two more hits fit into 1.2 seconds, which makes 3. Outside the zone
        // the count stays there.
        Loop.Run(1.2f);
        Assert.Equal(3, enemy.DamageTakenCount);
        enemy.Warp(new Vector3(9, 0, 0));
        Loop.Run(1.2f);
        Assert.Equal(3, enemy.DamageTakenCount);
    }

    [Fact]
    public void WhatAZoneDoesCanEndWithTheWayOut()
    {
        var skill = Throw(SkillObjectType.Zone, Thing(MovementType.Stop, 9), EffectTiming.OnEnter, cancelOnExit: true, effect: "Root");
        var enemy = Enemy();
        skill.UseSkillActions(null, null);
        Loop.Run(0.1f);
        Assert.True(enemy.HasStatus(Status.Root));
        // Leaving is what ends the status here: the zone itself lasts 9 seconds and is still
        // there.
        enemy.Warp(new Vector3(9, 0, 0));
        Loop.Run(0.1f);
        Assert.False(enemy.HasStatus(Status.Root));
    }

    [Fact]
    public void ALaserHitsOnceAndAtOnce()
    {
        var skill = Throw(SkillObjectType.Laser, Thing(MovementType.Stop, 0.5f));
        var enemy = Enemy();
        skill.UseSkillActions(null, null);
        // Checked before any frame has run, so the hit must come from the call itself. The laser
        // then stays for half a second without hitting again.
        Assert.Equal(1, enemy.DamageTakenCount);
        Loop.Run(0.6f);
        Assert.Equal((1, null), (enemy.DamageTakenCount, Flying));
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void WhatFliesAlreadyGoesOnUnlessItsRowSaysOtherwise(bool destroyOnCancel, int hits)
    {
        var skill = Throw(SkillObjectType.Projectile, Thing(MovementType.Curve, 0.5f, DestroyTiming.EffectApplied), destroyOnCancel: destroyOnCancel);
        var enemy = Enemy();
        skill.UseSkillActions(null, null);
        Loop.Run(0.2f);
        // The flight takes 0.5 seconds, so the cancel comes while the ball is still on its way.
        // Only destroyOnCancel decides whether it arrives.
        skill.Cancel();
        Loop.Run(1);
        Assert.Equal(hits, enemy.DamageTakenCount);
    }
}
