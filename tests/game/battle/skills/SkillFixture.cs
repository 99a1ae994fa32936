/*
 * Fills the skill tables with made-up rows and offers short ways to create the creatures that use
 * them. Give has to run before a creature is placed, or the creature's skill system must be
 * initialized again, because skills are built from the tables. The rows refer to each other by
 * key, so the names set here are the ones that a test's actions can use.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>Creatures whose skills a test makes up.</summary>
public abstract class SkillFixture : BattleTests
{
    const int Once = 1;

    /// <summary>Creatures have these skills from now on. Without anything else an action hits the nearest enemy for its attack of 10.</summary>
    private protected void Give(TableSkillData[] skills, TableSkillActionData[] actions, params TableSkillEffectData[] effects)
    {
        // "Near" is the closest living enemy, "All" has no limit, and "Hit" is whoever the action
        // has already chosen, which is why the effects use it.
        Tables.Set(new TableSkillTarget(
        [
            new() { Key = "Near", PrimaryTargetGroup = PrimaryTargetGroup.ENEMY, LiveState = LiveState.Live, Count = 1, SortingType = SortingType.DISTANCE, SortingMatch = SortingMatch.LESS },
            new() { Key = "All", PrimaryTargetGroup = PrimaryTargetGroup.ENEMY },
            new() { Key = "Self", PrimaryTargetGroup = PrimaryTargetGroup.SELF },
            new() { Key = "Hit", PrimaryTargetGroup = PrimaryTargetGroup.ACTION_TARGET },
        ]));
        Tables.Set(new TableSkillEffectVfx([]));
        Tables.Set(new TableSkillLevel([]));
        Tables.Set(new TableSkillObject([new() { Key = "Ball", prefabName = "Ball", movementType = MovementType.Curve, lifetime = 0.5f, destroyTiming = DestroyTiming.EffectApplied }]));
        Tables.Set(new TableSkillEffect([new() { Key = "Strike", effectType = SkillEffectType.Damage, effectTarget = "Hit", value = 1, valueType = StatType.AttackDamage }, .. effects]));
        Tables.Set(new TableSkillAction(actions));
        Tables.Set(new TableSkill(skills));
        // Lists the skills in the order given. Levels are matched to them by position.
        Tables.Set(new TableCreature([new() { Key = "Creature_None", skills = [.. skills.Select(skill => skill.Key)] }]));
    }

    /// <summary>One passive skill that does only this.</summary>
    private protected void Give(TableSkillActionData action, params TableSkillEffectData[] effects) =>
        Give([new() { Key = "Trick", skillType = SkillType.Passive, actions = [action.Key] }], [action], effects);

    /// <summary>
    /// Gives level 1 to the first skills, as many as asked for.
    /// </summary>
    private protected static Creature Caster(int skills = 1) => Place(Team.Player1, Vector3.Zero, [.. Enumerable.Repeat(Once, skills)], health: 1000);

    private protected static Creature Enemy(float x = 2) => Place(Team.Player2, x, health: 1000);

    /// <summary>
    /// Needs a passive skill among those given, or the index fails.
    /// </summary>
    private protected static Skill FirstPassive(Creature creature) => creature.SkillSystem.PassiveSkills[0];

    private protected static TableSkillActionData Strike(string key) => new() { Key = key, actionType = SkillActionType.Instant, actionTarget = "Near", effects = ["Strike"] };
}
