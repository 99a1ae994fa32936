namespace KOL.Vantor.Table.Checks;

static class SkillExtensions
{
    /// <summary>All that the skill does, also in the actions that follow its own.</summary>
    public static IEnumerable<TableSkillEffectData> Effects(this TableSkillData skill) => skill.actions.SelectMany(EffectsOf);

    static IEnumerable<TableSkillEffectData> EffectsOf(string action) => (Table.SkillAction.Get(action)?.effects ?? [])
        .Select(Table.SkillEffect.Get).Where(effect => effect is not null)
        .SelectMany(effect => string.IsNullOrEmpty(effect.skill) ? [effect] : EffectsOf(effect.skill).Prepend(effect));
}
