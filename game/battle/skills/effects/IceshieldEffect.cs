using KOL.Vantor.Table;

/// <summary>Gives charges that each take most of a hit.</summary>
public class IceshieldEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        base.Apply(index);
        Target.IceshieldCount = Data.iceshield + (int)LevelFactor(SkillGrowthType.Iceshield);
    }
}
