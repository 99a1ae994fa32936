using KOL.Vantor.Table;

/// <summary>Adds a share of a full gauge of energy.</summary>
public class AddEnergyEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        base.Apply(index);
        if (Target != null) Target.AddEnergyRate(Source, Floats.AreClose(Data.value, 0) ? 1 : Data.value);
    }
}
