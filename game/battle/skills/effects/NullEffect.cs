using KOL.Vantor.Table;

/// <summary>Does nothing but sound and look.</summary>
public class NullEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;
}
