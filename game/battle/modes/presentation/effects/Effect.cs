/*
 * Spawns visual effects by name from two pools. The named Show methods choose a template name and
 * a socket or point, and SkillEffect takes the effect from the effect pool; Buff alone goes to the
 * buff pool. A name has to match one that a template is registered under, such as Effect_Heal.
 * Effects with autoKill on count down their lifeTime and despawn themselves, so callers may ignore
 * the result.
 */
using Vantor.Experimentals;

/// <summary>Takes visual effects out of their pools and shows them, on a unit or on the ground.</summary>
public static class Effect
{
    public static EffectObject Show(Unit target, string name, Transform parent) => SkillEffect(name, parent);
    public static EffectObject Show(Unit target, string name) => SkillEffect(name, target.Transform);

    public static EffectObject ShowHeal(Unit target) => SkillEffect("Effect_Heal", target.SocketHead);
    public static EffectObject ShowLevelUp(Unit target) => Show(target, "Effect_LevelUp");
    public static EffectObject ShowUpgrade(Unit target) => Show(target, "Effect_Upgrade");
    public static EffectObject ShowCrePercent(Unit target, bool isLow) => Show(target, isLow ? "Effect_CrePercent_Low" : "Effect_CrePercent_Medium");
    public static EffectObject ShowSpawn(Unit target) => SkillEffect("Effect_Spawn", target.SocketFoot);
    public static EffectObject ShowSummon(Unit target) => SkillEffect("Effect_Summon", target.SocketFoot);
    /// <summary>
    /// Takes a point and not a unit, so the puff does not hang on the dead creature's transform.
    /// ShowSpawn uses the same template, so a change to Effect_Spawn shows in both.
    /// </summary>
    public static EffectObject ShowDead(Vector3 worldPosition) => SkillEffect("Effect_Spawn", worldPosition);
    public static EffectObject ShowExclamation(Unit target) => SkillEffect("Effect_Exclamation", target.SocketHead);
    public static EffectObject ShowRareCreature(Unit target) => SkillEffect("Effect_RareCreature", target.SocketHead);
    public static EffectObject ShowNewCreature(Unit target) => SkillEffect("Effect_NewCreature", target.SocketHead);
    public static EffectObject ShowElementalShieldBreak(Unit target) => SkillEffect("Fx_ElementalShieldBreak", target.SocketBody);
    public static EffectObject ShowElementalShieldHit(Unit target) => SkillEffect("Fx_ElementalShieldHit", target.SocketBody);
    public static EffectObject ShowElementalShieldWeak(Unit target) => SkillEffect("Fx_ElementalShieldWeak", target.SocketBody);
    public static EffectObject ShowGearHitBack(Unit target) => SkillEffect("Fx_HitbackBreak", target.SocketBody);

    public static EffectObject SkillEffect(string name, Vector3 worldPosition) =>
        ObjectManager.Effect.Spawn<EffectObject>(name, RootManager.Root?.Effect, worldPosition, Vector3.One);

    public static EffectObject SkillEffect(string name, Transform transform) => Show(ObjectManager.Effect, name, transform);

    /// <summary>Buffs take theirs back themselves.</summary>
    public static EffectObject Buff(string name, Transform transform) => Show(ObjectManager.Buff, name, transform);

    /// <summary>
    /// EffectObject gives itself back only to ObjectManager.Effect, so whatever comes from the buff
    /// pool needs autoKill off.
    /// </summary>
    static EffectObject Show(Pool pool, string name, Transform transform) => pool.Spawn<EffectObject>(name, transform);
}
