/*
 * Collects the template names of three pools as sets and looks up in them what skill objects,
 * actions, effects and buffs name. An empty name passes through IsIn as showing nothing.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>What skills and buffs show is the name of a template of the pool that it comes from.</summary>
sealed class EffectsAreMade : ContentRule
{
    protected override void Check()
    {
        var effects = NamesOf(EffectTemplates.All);
        var auras = NamesOf(EffectTemplates.Auras);
        var thrown = NamesOf(SkillTemplates.All);
        foreach (var row in Table.SkillObject.Values)
        {
            // Asks the set directly instead of IsIn, so an empty prefabName is refused: this
            // template is required, while the other names may be left out.
            Require(thrown.Contains(row.prefabName), row, "prefabName", $"SkillTemplates has no \"{row.prefabName}\"");
            Require(IsIn(effects, row.prefabOnDestroy), row, "prefabOnDestroy", $"EffectTemplates has no \"{row.prefabOnDestroy}\"");
        }
        foreach (var row in Table.SkillAction.Values) Require(IsIn(thrown, row.animationEffect), row, "animationEffect", $"SkillTemplates has no \"{row.animationEffect}\"");
        foreach (var row in Table.SkillEffect.Values) Require(row.applyEffects.TrueForAll(name => IsIn(effects, name)), row, "applyEffects", "one of them is not in EffectTemplates");
        // Buffs are looked up among the auras, so a name that stands in EffectTemplates.All alone
        // isn't enough.
        foreach (var row in Table.Buff.Values) Require(IsIn(auras, row.effect), row, "effect", $"EffectTemplates has no aura \"{row.effect}\"");
    }

    static HashSet<string> NamesOf(IEnumerable<Template> templates) => [.. templates.Select(static template => template.Name)];

    static bool IsIn(HashSet<string> names, string name) => string.IsNullOrEmpty(name) || names.Contains(name);
}
