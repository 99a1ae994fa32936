/*
 * Lets two teams of five fight to the end with a full set of skills. The constructor replaces or
 * adds tables on top of those from BattleTests, and the tables refer to one another by key:
 * creature to skills, skill to actions, action to target and effects. Fight seeds the random
 * sources, places the creatures and records each change of health, which makes two fights
 * comparable number by number.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>Whole fights: creatures that strike, shoot when their energy is full, and heal when they have killed.</summary>
public class FightTests : BattleTests
{
    /// <summary>
    /// Static, because the base constructor may read Figure before the constructor below has run.
    /// The clip names "Attack" and "Shoot" are those the actions ask for, and their "Hit" events
    /// mark the moments of striking: one at 0.3 seconds, or two at 0.2 and 0.5.
    /// </summary>
    static readonly SkeletonData figure = SkeletonFiles.Read("Figure", """
        {
          "bones": { "Root": [0, 0], "Point_Attack": ["Root", 40, 50], "Point_Skill": ["Root", 0, 90] },
          "clips": {
            "Idle": { "length": 1, "loops": true }, "Walk": { "length": 0.5, "loops": true }, "Stun": { "length": 1 },
            "Attack": { "length": 0.6, "events": { "0.3": "Hit" } }, "Shoot": { "length": 0.8, "events": { "0.2": "Hit", "0.5": "Hit" } }
          }
        }
        """);

    public FightTests()
    {
        // "Near" finds the closest living enemy, "Self" the creature itself, and "Hit" whoever the
        // action was aimed at.
        Tables.Set(new TableSkillTarget(
        [
            new() { Key = "Near", PrimaryTargetGroup = PrimaryTargetGroup.ENEMY, LiveState = LiveState.Live, Count = 1, SortingType = SortingType.DISTANCE, SortingMatch = SortingMatch.LESS },
            new() { Key = "Self", PrimaryTargetGroup = PrimaryTargetGroup.SELF },
            new() { Key = "Hit", PrimaryTargetGroup = PrimaryTargetGroup.ACTION_TARGET },
        ]));
        // The prefabName must match the "Ball" spawner that the base class puts on the map.
        Tables.Set(new TableSkillObject([new() { Key = "Ball", prefabName = "Ball", movementType = MovementType.Curve, lifetime = 0.5f, destroyTiming = DestroyTiming.EffectApplied }]));
        Tables.Set(new TableSkillEffectVfx([]));
        Tables.Set(new TableSkillLevel([]));
        Tables.Set(new TableBuff([]));
        Tables.Set(new TableSkillEffect(
        [
            Effect("Strike", SkillEffectType.Damage, 1),
            Effect("Burst", SkillEffectType.Damage, 2),
            Effect("Feast", SkillEffectType.Heal, 1),
        ]));
        // Strike and Feast act at once, while Burst sends a ball from the attack socket to the
        // body of the target. Feast has no animation.
        Tables.Set(new TableSkillAction(
        [
            new() { Key = "Strike", actionType = SkillActionType.Instant, animation = "Attack", actionTarget = "Near", effects = ["Strike"] },
            new() { Key = "Burst", objectType = SkillObjectType.Projectile, skillObjectKey = "Ball", skillObjectCount = 1, animation = "Shoot", actionTarget = "Near", effects = ["Burst"], spawnSocket = UnitTransformSocket.Attack, targetSocket = UnitTransformSocket.Body },
            new() { Key = "Feast", actionType = SkillActionType.Instant, actionTarget = "Self", effects = ["Feast"] },
        ]));
        // Feast is passive and is set off by a kill; the other two look for the nearest enemy.
        Tables.Set(new TableSkill(
        [
            new() { Key = "Strike", skillType = SkillType.BasicAttack, actions = ["Strike"], aiSearchTarget = AISearchTarget.NearestEnemy },
            new() { Key = "Burst", skillType = SkillType.Active, actions = ["Burst"], aiSearchTarget = AISearchTarget.NearestEnemy },
            new() { Key = "Feast", skillType = SkillType.Passive, actions = ["Feast"], triggerEvents = [SkillTriggerEvent.ON_KILL_ENEMY] },
        ]));
        // Takes the place of the base table, so only "Creature_None" is known here and Place must
        // be called without a tribe. The three skills belong to the three levels [1, 1, 1] that
        // Fight passes.
        Tables.Set(new TableCreature([new() { Key = "Creature_None", skills = ["Strike", "Burst", "Feast"] }]));
    }

    /// <summary>
    /// All effects land on the action's target and are measured by attack damage, so Burst with 2
    /// is worth twice a Strike with 1.
    /// </summary>
    static TableSkillEffectData Effect(string key, SkillEffectType type, float value) => new()
    {
        Key = key,
        effectType = type,
        effectTarget = "Hit",
        value = value,
        valueType = StatType.AttackDamage,
    };

    protected override SkeletonData Figure => figure;

    List<float> Fight(int seed)
    {
        // Both random sources need the seed; one left alone would make fights differ.
        UtilRandom.Seed = seed;
        RandomSource.Global.Seed((ulong)seed);
        for (var i = 0; i < 5; i++)
        {
            // i - 2 runs from -2 to 2, so the teams stand in two rows of five, six units apart.
            Place(Team.Player1, new Vector3(-3, i - 2, 0), [1, 1, 1], health: 300);
            Place(Team.Player2, new Vector3(3, i - 2, 0), [1, 1, 1], health: 300);
        }
        Units.StartUnits();
        var told = new List<float>();
        // Each change adds four numbers: the time, the target's X and Y, and its health
        // afterwards. Listening starts before the first frame, so no change in the loop is missed.
        // The loop ends when a team has nobody left, or at 300 seconds.
        foreach (var creature in Units.Creatures)
            creature.OnHealthPointChanged += (target, source, before, after) => told.AddRange([(float)Time.Now, target.Position.X, target.Position.Y, after]);
        while (Units.GetAllyAliveCount(Team.Player1) > 0 && Units.GetAllyAliveCount(Team.Player2) > 0 && Time.Now < 300) Loop.RunFrame();
        return told;
    }

    [Fact]
    public void AFightEndsAndEveryoneHasUsedEverything()
    {
        Fight(1);
        // Below 300 means that the fight was decided and not cut off by the time limit.
        Assert.InRange(Time.Now, 5, 299);
        Assert.All(Units.Creatures, creature => Assert.True(creature.ActiveSkillUsageCount > 0));
    }

    [Fact]
    public void TheSameSeedsGiveTheSameFightToTheLastDigit()
    {
        var first = Fight(7);
        // The managers are static, so this world must be gone before the next one is built. The
        // test framework disposes this instance again afterwards, so Dispose has to bear a second
        // call.
        Dispose();
        using (var again = new FightTests()) Assert.Equal(first, again.Fight(7));
        // Another seed must give another fight; otherwise the equality above would prove nothing.
        using (var other = new FightTests()) Assert.NotEqual(first, other.Fight(8));
    }
}
