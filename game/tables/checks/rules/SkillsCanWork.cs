/*
 * Checks skills, their actions and their effects, each table in its own pass, so a row that no
 * skill uses is checked as well. References to missing rows are reported by the row that names
 * them. CheckSkill also looks at how actions follow each other, and shares CheckSound with
 * CheckAction to find a sound that would play twice at once.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>What a battle would only notice when somebody uses the skill.</summary>
sealed class SkillsCanWork : ContentRule
{
    // Battles tell of no others.
    static readonly HashSet<SkillTriggerEvent> events =
    [
        SkillTriggerEvent.BATTLE_START, SkillTriggerEvent.ON_SKILL_ATTACK, SkillTriggerEvent.ON_DEAL_DAMAGE,
        SkillTriggerEvent.ON_HIT_CRIT, SkillTriggerEvent.ON_HIT_BASIC_ATTACK, SkillTriggerEvent.ON_HIT_SKILL_ATTACK, SkillTriggerEvent.ON_KILL_ENEMY,
        SkillTriggerEvent.ON_TAKE_BASIC_DAMAGE, SkillTriggerEvent.ON_TAKE_SKILL_DAMAGE, SkillTriggerEvent.ON_TAKE_CRIT,
        SkillTriggerEvent.ON_UNIT_DEATH, SkillTriggerEvent.ON_UNIT_REVIVE, SkillTriggerEvent.ON_ENEMY_TAKE_PERSISTENT_DAMAGE,
    ];

    protected override void Check()
    {
        foreach (var skill in Table.Skill.Values) CheckSkill(skill);
        foreach (var action in Table.SkillAction.Values) CheckAction(action);
        foreach (var effect in Table.SkillEffect.Values) CheckEffect(effect);
    }

    void CheckSkill(TableSkillData skill)
    {
        // An enum can hold a number that has no name, so being different from None isn't enough.
        Require(Enum.IsDefined(skill.skillType) && skill.skillType != SkillType.None, skill, "skillType", "the skill has no type");
        Require(skill.aiSearchTarget != AISearchTarget.None || skill.IsPassive, skill, "aiSearchTarget", "nobody would know whom to use it on");
        // One event from the list is enough; others may stand beside it.
        Require(!skill.IsPassive || skill.triggerEvents.Exists(events.Contains), skill, "triggerEvents", "nothing that happens in a battle triggers it");
        Require(skill.actions.Count > 0 && skill.actions.TrueForAll(Table.SkillAction.Contains), skill, "actions", "an action is still to come");
        // Only the first action decides here. When its row or its target is missing the pattern
        // doesn't match, and the checks for missing rows speak instead.
        if (!skill.IsPassive && Table.SkillAction.Get(skill.actions.FirstOrDefault())?.TableSkillTargetData is { } aim)
            Require(aim.LiveState != LiveState.None, skill, "actions", $"its first action aims at {aim.Key}, who is neither alive nor dead: nobody would ever use the skill");
        // Missing actions are dropped, as the check above has named them already.
        var steps = skill.actions.Select(Table.SkillAction.Get).Where(static action => action is not null).ToList();
        // Pairs each action with the one after it: A, B, C give A with B and B with C. The sound
        // of a RushBomb is compared with the effects of its follower, so a bomb at the end has no
        // partner and isn't compared.
        foreach (var (bomb, explosion) in steps.Zip(steps.Skip(1)))
            if (bomb.actionType == SkillActionType.RushBomb) CheckSound(bomb, explosion);
        var revives = skill.triggerEvents.Contains(SkillTriggerEvent.ON_UNIT_DEATH) && skill.Effects().Any(effect => effect.effectType == SkillEffectType.Revive);
        // The order matters: BlockRevive has to be the very last effect of all actions, not just
        // somewhere after Revive. Last finds something, since revives is true only if there is an
        // effect.
        if (revives) Require(skill.Effects().Last() is { effectType: SkillEffectType.Status, status: Status.BlockRevive }, skill, "actions", "who revives itself gets BlockRevive after it, or the fight never ends");
    }

    void CheckAction(TableSkillActionData action)
    {
        Require(action.TableSkillTargetData is not null, action, "actionTarget", "the action finds nobody");
        Require(action.effects.TrueForAll(Table.SkillEffect.Contains), action, "effects", "an effect is still to come");
        if (action.actionType == SkillActionType.Instant)
            Require(action.sound.Length == 0 || action.effectDuration > 0, action, "sound", "an instant action is heard only if it has an effectDuration");
        // Here the action is its own hit: its sound is compared with those of its own effects.
        if (HitsAtOnce(action)) CheckSound(action, action);
        if (action.actionType == SkillActionType.Channeling)
            Require(action.animationReady.Length > 0 && action.animation.Length > 0, action, "animation", "a channel needs animationReady and animation, or it never ends");
        // An object type other than None needs an object row. Stop is refused only for a
        // Projectile; other types may stand still.
        if (action.actionType == SkillActionType.Object && action.objectType != SkillObjectType.None)
            Require(action.TableSkillObjectData is { } thing && (thing.movementType != MovementType.Stop || action.objectType != SkillObjectType.Projectile), action, "skillObjectKey", "a projectile needs an object that moves, others need one too");
        if (action.objectType == SkillObjectType.Zone && action.spawnPosition != SpawnPosition.Target)
            Require(action.TableSkillTargetData is { Count: 1 }, action, "actionTarget", "a zone appears once for each target, so one that isn't there where the target is needs a single one");
    }

    /// <summary>A projectile does when somebody stands right before it.</summary>
    static bool HitsAtOnce(TableSkillActionData action) => action.actionType == SkillActionType.Instant
        || action.actionType == SkillActionType.Object && (action.objectType == SkillObjectType.Laser || action.effectTiming is EffectTiming.OnEnter or EffectTiming.OnUpdate);

    /// <summary>
    /// Takes two actions because the sound and the hit may come from different ones, as with a
    /// RushBomb and its explosion. An action without a sound has nothing to repeat.
    /// </summary>
    void CheckSound(TableSkillActionData action, TableSkillActionData hit)
    {
        if (action.sound.Length == 0) return;
        // Find gives the key of the first effect with the same sound, or null if there is none,
        // which is the good case.
        var echo = hit.effects.Find(effect => Table.SkillEffect.Get(effect)?.soundApply == action.sound);
        Require(echo is null, action, "sound", $"{echo} plays the same sound at the same moment");
    }

    void CheckEffect(TableSkillEffectData effect)
    {
        Require(effect.TableSkillTargetData is not null, effect, "effectTarget", "the effect finds nobody");
        Require(effect.effectType is not (SkillEffectType.None or SkillEffectType.Dash), effect, "effectType", "the effect does nothing");
        // Either the maximum is above 0, or the stat is lowered and the maximum left at 0: a value
        // of -5 with 0 passes, 5 with 0 doesn't.
        if (effect.effectType == SkillEffectType.Stat)
            Require(effect.statValueMax > 0 || effect.statValue < 0 && effect.statValueMax == 0, effect, "statValueMax", "the stat can't rise above this value");
        if (effect.effectType == SkillEffectType.State) Require(effect.stateName == "Knockback", effect, "stateName", "\"Knockback\" is the only state that an effect can force");
        if (effect.effectType == SkillEffectType.Buff) Require(Table.Buff.Contains(effect.buff), effect, "buff", "the buff is still to come");
        // An empty skill passes; a name has to lead to an action of the type Object.
        if (effect.effectType == SkillEffectType.Skill) Require(effect.skill.Length == 0 || Table.SkillAction.Get(effect.skill) is { actionType: SkillActionType.Object }, effect, "skill", "only an action that spawns objects can follow");
        // Sockets belong to names by index, so the last name that isn't empty decides. An empty
        // name followed by a real one gives 1 and needs two sockets; no names give -1 and need
        // none.
        Require(effect.applyEffects.FindLastIndex(name => name.Length > 0) < effect.applyEffectSockets.Count, effect, "applyEffectSockets", "each of applyEffects needs a socket");
    }
}
