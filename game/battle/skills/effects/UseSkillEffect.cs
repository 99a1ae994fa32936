using KOL.Vantor.Table;

/// <summary>Sets off another action, which throws objects at the targets of the skill's first one.</summary>
public class UseSkillEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    /// <summary>Made when first needed, as actions can lead back to each other.</summary>
    ObjectAction m_Action;

    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        base.Apply(index);
        m_Action ??= new ObjectAction(Skill, Table.SkillAction.GetData(Data.skill)) { ActionTargetSearcher = Skill.GetFirstAction().ActionTargetSearcher };
        m_Action.Apply();
    }
}
