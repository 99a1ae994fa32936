/*
 * Warps the source to a random side of the target, leaving the target where it is.
 */
using KOL.Vantor.Table;

/// <summary>The caster appears beside the target.</summary>
public class TeleportEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        base.Apply(index);
        // The distance is both radii together: 0.5 and 0.7 put the centres 1.2 apart.
        if (Target != null) Source.Warp(Target.Position + UtilRandom.onUnitCircle.WithZ() * (Source.Radius + Target.Radius));
    }
}
