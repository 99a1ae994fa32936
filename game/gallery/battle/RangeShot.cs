using KOL.Vantor.Table;

namespace Gallery;

/// <summary>Something that can be fired at the dummies, and by whom.</summary>
record RangeShot(string Name, string Caster, Action<RangeField> Fire)
{
    const string Anybody = "Creature_10034";
    const float BuffSeconds = 8;

    public static RangeShot[] Skills() => [.. Table.Skill.Values.Select(static row => new RangeShot($"{row.Key}  {Localize.Get(row.name)}", CasterOf(row), field => field.Cast(row.Key)))];

    public static RangeShot[] Actions() => [.. Table.SkillAction.Values.Select(static row => Of(row, row.Key))];

    /// <summary>With the first action that throws or lays it.</summary>
    public static RangeShot[] Objects() =>
    [
        .. from row in Table.SkillObject.Values
           let action = Table.SkillAction.Values.Find(action => action.skillObjectKey == row.Key)
           where action is not null
           select Of(action, $"{row.Key}  {row.prefabName}"),
    ];

    public static RangeShot[] Effects() =>
    [
        .. from row in Table.SkillEffect.Values
           let skill = SkillOf(Table.SkillAction.Values.Find(action => action.effects.Contains(row.Key)))
           select new RangeShot($"{row.Key}  {row.effectType}", CasterOf(skill), field => field.Apply(skill.Key, row)),
    ];

    /// <summary>Debuffs on the first dummy, all others on the caster.</summary>
    public static RangeShot[] Buffs() =>
    [
        .. Table.Buff.Values.Select(static row => new RangeShot($"{row.Key}  {Localize.Get(row.name)}", Anybody, field =>
            (row.IsDebuff ? field.Enemy : field.Caster).TakeBuff(field.Caster, row.Key, BuffSeconds, 0))),
    ];

    static RangeShot Of(TableSkillActionData row, string name)
    {
        var skill = SkillOf(row);
        return new RangeShot($"{name}  {row.actionType}", CasterOf(skill), field => field.Start(skill.Key, row));
    }

    /// <summary>Actions that only effects set off belong to the skill of that effect; what nobody uses is tried with any skill.</summary>
    static TableSkillData SkillOf(TableSkillActionData action)
    {
        if (action is null) return Table.Skill.Values[0];
        if (Table.Skill.Values.Find(skill => skill.actions.Contains(action.Key)) is { } own) return own;
        var effect = Table.SkillEffect.Values.Find(effect => effect.skill == action.Key);
        return effect is null ? Table.Skill.Values[0] : SkillOf(Table.SkillAction.Values.Find(other => other.effects.Contains(effect.Key)));
    }

    static string CasterOf(TableSkillData skill) => Table.Creature.Values.Find(creature => creature.skills.Contains(skill.Key))?.Key ?? Anybody;
}
