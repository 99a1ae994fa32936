/*
 * Starts a single passive skill by hand and follows where it takes its caster, or where its
 * lightning goes. Each test gives one action to the creatures, places them at chosen distances
 * along the X axis and runs the loop for part of the way. There it cancels the move or kills a
 * target, where the test needs that, and then it lets the action finish. Positions, damage counts
 * and health show which targets were reached.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>Skills that move their caster, or jump from target to target.</summary>
public class MovingSkillTests : SkillFixture
{
    /// <summary>
    /// Aims at "All", the enemies without a limit in number, so that the action itself decides whom
    /// it visits.
    /// </summary>
    static TableSkillActionData Action(SkillActionType type, string effect = "Strike") =>
        new() { Key = "Move", actionType = type, actionTarget = "All", effects = [effect], dashSpeed = 10 };

    [Fact]
    public void ADashEndsBesideItsTargetAndNobodyTakesControlMeanwhile()
    {
        Give(Action(SkillActionType.Dash));
        var (caster, enemy) = (Caster(), Enemy(8));
        var dash = FirstPassive(caster);
        dash.UseSkillActions(null, null);
        // At a speed of 10 the caster covers about 3 of the 8 units in this time, so the dash is
        // still under way.
        Loop.Run(0.3f);
        Assert.Equal((true, false), (caster.HasStatus(Status.ControlImmune), dash.IsComplete()));
        Loop.Run(1);
        Assert.Equal((false, true), (caster.HasStatus(Status.ControlImmune), dash.IsComplete()));
        // Measures the gap between the two edges, not between the centres.
        Assert.InRange(enemy.Position.X - caster.Position.X - caster.Radius - enemy.Radius, 0.7f, 1);

        caster.Warp(Vector3.Zero);
        dash.UseSkillActions(null, null);
        Loop.Run(0.3f);
        // A cancel must take the immunity back and stop the caster where it is, as the unchanged
        // position shows.
        dash.Cancel();
        var stopped = caster.Position;
        Loop.Run(0.3f);
        Assert.Equal((false, stopped), (caster.HasStatus(Status.ControlImmune), caster.Position));

        // Who was immune before stays so.
        caster.AddStatus(Status.ControlImmune);
        dash.UseSkillActions(null, null);
        Loop.Run(1);
        Assert.Equal((true, true), (caster.HasStatus(Status.ControlImmune), dash.IsComplete()));
    }

    [Fact]
    public void AChainOfDashesSkipsTheFallenAndReturns()
    {
        Give(Action(SkillActionType.DashChain));
        var caster = Caster();
        Creature[] enemies = [Enemy(6), Enemy(9), Enemy(-6)];
        FirstPassive(caster).UseSkillActions(null, null);
        // Long enough to set out for the first enemy, but too short to reach it. The second falls
        // before its turn and must be left out.
        Loop.Run(0.1f);
        enemies[1].Die(enemies[1], default);
        Loop.Run(2);
        Assert.Equal([1, 0, 1], enemies.Select(enemy => enemy.DamageTakenCount));
        Assert.Equal((Vector3.Zero, true), (caster.Position, FirstPassive(caster).IsComplete()));
    }

    [Fact]
    public void ARushTurnsToTheNextWhenItsTargetFalls()
    {
        Give(Action(SkillActionType.RushBomb));
        var (caster, first, next) = (Caster(), Enemy(9), Enemy(-3));
        FirstPassive(caster).UseSkillActions(null, null);
        Loop.Run(0.2f);
        // The caster moves to the right, towards the enemy at 9, although the one at -3 is nearer.
        Assert.InRange(caster.Position.X, 0.5f, 1.5f);
        first.Die(first, default);
        Loop.Run(2);
        Assert.InRange(caster.Position.X - next.Position.X - caster.Radius - next.Radius, 0, 0.5f);
    }

    /// <summary>
    /// The first hit takes 10 and the second 10 * 1.5 = 15, which leaves 990 and 985. The enemy at
    /// 9 is as near to the second as the second is to the first, so only the wall at 7.5 keeps it
    /// from being hit.
    /// </summary>
    [Fact]
    public void ALightningJumpsToTheNextNearEnemyAndGrows()
    {
        Give(Action(SkillActionType.HitChain, "Grow"),
            new TableSkillEffectData { Key = "Grow", effectType = SkillEffectType.Damage, effectTarget = "Hit", value = 1, valueType = StatType.AttackDamage, increamentalDamage = 0.5f });
        var caster = Caster();
        Creature[] enemies = [Enemy(3), Enemy(6), Enemy(9), Enemy(16), Enemy(-7)];
        var wall = SceneObject.Create("Wall", new BoxCollider { Size = new Vector2(0.2f, 9) });
        (wall.Layer, wall.Transform.Position) = (Layers.Wall, new Vector3(7.5f, 0, 0));
        FirstPassive(caster).UseSkillActions(null, null);
        Loop.Run(2);
        Assert.Equal([990f, 985, 1000, 1000, 1000], enemies.Select(enemy => enemy.healthPoint));
        Assert.Empty(World.FindAll<LightningEffect>());
    }

    [Fact]
    public void AttacksGrowEveryHalfMinuteOfALife()
    {
        Give(Action(SkillActionType.ProgressiveReinforce));
        var caster = Caster();
        Enemy();
        FirstPassive(caster).UseSkillActions(null, null);
        var attacks = new List<float>();
        for (var i = 0; i < 3; i++)
        {
            attacks.Add(caster.StatSystem.AttackDamage);
            // Slightly more than half a minute, so that the next step of 2 has surely been added
            // when the attack is read again.
            Loop.Run(30.1f);
        }
        caster.Die(caster, default);
        Loop.Run(31);
        Assert.Equal([10, 12, 14], attacks.Select(attack => MathF.Round(attack)));
        // Death must end the repeating task as well, or it would go on for a creature that is
        // gone.
        Assert.False(Scheduler.IsRunning(caster.SkillSystem));
    }
}
