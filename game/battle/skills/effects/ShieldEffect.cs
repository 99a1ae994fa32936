/*
 * Adds the bare stat to the caster's present shield points, using neither the level factor nor the
 * row's value.
 */
using KOL.Vantor.Table;

/// <summary>Shields the caster, whoever the target is.</summary>
public class ShieldEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        base.Apply(index);
        if (Target != null) Source.ShieldPoint += GetStatFactor(Source, Target);
    }
}
