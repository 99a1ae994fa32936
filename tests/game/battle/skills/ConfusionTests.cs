/*
 * Lets creatures fight by themselves while buffs take their control away, and counts who gets hit
 * in a span of time. The constructor gives them a basic attack and two active skills, and sets the
 * three buffs that confuse, taunt and stun. A test places its creatures, applies a buff with a
 * duration and runs the loop through HitsWithin. The spans are chosen to end shortly before or
 * after the buff does.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>Who has lost control, and how it comes back.</summary>
public class ConfusionTests : SkillFixture
{
    /// <summary>
    /// The Hit event in the middle of Cast delays the strike of Wave, so something can happen
    /// between the start of the move and its hit.
    /// </summary>
    static readonly SkeletonData figure = SkeletonFiles.Read("Figure", """{ "bones": { "Root": [0, 0] }, "clips": { "Idle": { "length": 1, "loops": true }, "Cast": { "length": 1, "events": { "0.5": "Hit" } } } }""");

    protected override SkeletonData Figure => figure;

    public ConfusionTests()
    {
        // The tests pick skills by their position here: a level list of [0, 1] gives Storm and [0,
        // 0, 1] gives Wave. Changing the order changes what they test.
        Give(
        [
            new() { Key = "Bite", skillType = SkillType.BasicAttack, actions = ["Bite"], aiSearchTarget = AISearchTarget.NearestEnemy },
            new() { Key = "Storm", skillType = SkillType.Active, actions = ["Storm"], aiSearchTarget = AISearchTarget.NearestEnemy, cancelTiming = SkillCancelTiming.CC },
            new() { Key = "Wave", skillType = SkillType.Active, actions = ["Wave"], aiSearchTarget = AISearchTarget.NearestEnemy },
        ], [Strike("Bite"), new() { Key = "Wave", actionType = SkillActionType.Instant, animation = "Cast", actionTarget = "Near", effects = ["Strike"] }, new() { Key = "Storm", actionType = SkillActionType.Instant, actionTarget = "Near", effects = ["Strike"], effectDuration = 1.5f, effectCycle = 0.5f }]);
        Tables.Set(new TableBuff(
        [
            new() { Key = "Dizzy", type = BuffType.Status, buffKind = BuffKind.Debuff, group = "DIZZY", status = Status.Confusion },
            new() { Key = "Angry", type = BuffType.Taunt, buffKind = BuffKind.Debuff, group = "TAUNT", status = Status.Taunt },
            new() { Key = "Numb", type = BuffType.State, buffKind = BuffKind.Debuff, group = "STUN", stateName = "Paralysis" },
        ]));
    }

    /// <summary>
    /// Runs the loop, so it moves time on for everybody. In the tuples below it stands first
    /// because they are evaluated from left to right: the count beside it is read after the span.
    /// </summary>
    static int HitsWithin(Creature target, float seconds)
    {
        var before = target.DamageTakenCount;
        Loop.Run(seconds);
        return target.DamageTakenCount - before;
    }

    [Fact]
    public void TheConfusedAttackTheirFriendsUntilTheyComeTo()
    {
        var caster = Caster();
        var (friend, enemy) = (Place(Team.Player1, -1, health: 1000), Enemy(1));
        caster.TakeBuff(enemy, "Dizzy", 3, 0);
        Assert.Equal((true, 0), (HitsWithin(friend, 2.5f) > 0, enemy.DamageTakenCount));
        // Confusion lasts 3 seconds and 2.5 have passed, so after this one it is over.
        Loop.Run(1);
        Assert.Equal((0, true), (HitsWithin(friend, 3), enemy.DamageTakenCount > 0));
    }

    [Fact]
    public void ASkillThatConfusionInterruptsDoesNotGoOn()
    {
        var (caster, enemy) = (Place(Team.Player1, Vector3.Zero, [0, 1]), Enemy(1));
        caster.SkillSystem.FillEnergy();
        // Storm would strike every 0.5 seconds for 1.5. Only its first strike fits in here, and
        // the others would fall into the 1.8 seconds below if confusion did not end it.
        Assert.Equal(1, HitsWithin(enemy, 0.2f));
        caster.TakeBuff(enemy, "Dizzy", 2, 0);
        Assert.Equal(0, HitsWithin(enemy, 1.8f));
    }

    [Fact]
    public void WhoeverComesToInTheMiddleOfASpecialMoveFinishesIt()
    {
        var (caster, enemy) = (Place(Team.Player1, Vector3.Zero, [0, 0, 1]), Enemy(1));
        // Control returns after 0.3 seconds, before the Hit at 0.5 can come. The move must still
        // land, and only once.
        caster.TakeBuff(enemy, "Dizzy", 0.3f, 0);
        caster.SkillSystem.FillEnergy();
        Assert.Equal(1, HitsWithin(enemy, 1));
    }

    [Fact]
    public void TheProvokedTurnToOthersWhileNobodyCanAimAtTheirProvoker()
    {
        var (caster, provoker, other) = (Caster(), Enemy(1), Enemy(2));
        caster.TakeBuff(provoker, "Angry", 9, 0);
        Assert.Equal((true, 0), (HitsWithin(provoker, 1) > 0, other.DamageTakenCount));
        // The taunt has 8 seconds left, so the caster turns away only because its provoker can't
        // be aimed at.
        provoker.AddStatus(Status.NonTargetable);
        Assert.True(HitsWithin(other, 1) > 0);
    }

    /// <summary>
    /// A push and a short confusion both end before the stun of 2 seconds does. Neither may wake
    /// the caster early, so no hit falls within 1.9 seconds, but it must fight again later.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheStunnedDoNothingEvenWhenTheyArePushedOrConfused(bool isPushed)
    {
        var (caster, enemy) = (Caster(), Enemy(1));
        caster.TakeBuff(enemy, "Numb", 2, 0);
        if (isPushed) caster.SetState(caster.FSM.KNOCKBACK_STATE, StateParameter.Create(enemy.Position));
        else caster.TakeBuff(enemy, "Dizzy", 0.5f, 0);
        Assert.Equal((0, true), (HitsWithin(enemy, 1.9f), HitsWithin(enemy, 3) > 0));
    }
}
