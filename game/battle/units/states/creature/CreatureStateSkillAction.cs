/// <summary>Casts a skill to its end.</summary>
public class CreatureStateSkillAction(CreatureStateMachine fsm) : CreatureState(fsm)
{
    Skill m_Skill;

    public override void OnEnter()
    {
        // The pair holds the target first and the skill second; the ready state passes it through
        // unchanged.
        var param = StateParameter.Cast<Creature, Skill>(StateParam);
        // Set here because the ready state clears UsingSkill when it is left.
        Owner.SkillSystem.UsingSkill = m_Skill = param.item2;
        m_Skill.UseSkillActions(param.item1, null);
        Owner.LookAtNearestEnemy();
        Owner.Stop(true);
    }

    public override void OnUpdate(float deltaTime)
    {
        var isBasic = m_Skill.SkillType == SkillType.BasicAttack;
        // An active skill may cut a basic attack short; TryUseActiveSkill returning true ends this
        // update. Otherwise it waits for completion.
        if ((isBasic && TryUseActiveSkill()) || !m_Skill.IsComplete()) return;
        if (isBasic && m_Skill.SkillActionDuration > 0) SetState(FSM.SKILL_FINISH_STATE, StateParameter.Create(m_Skill.SkillActionDuration));
        else SetState(FSM.IDLE_STATE, null);
    }

    /// <summary>Left early, a basic attack ends here: what it has thrown already flies on.</summary>
    public override void OnExit()
    {
        Owner.SkillSystem.UsingSkill = null;
        if (m_Skill.SkillType == SkillType.BasicAttack) m_Skill.StopActions();
    }
}
