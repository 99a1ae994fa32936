/// <summary>The moment between choosing a skill and casting it.</summary>
public class CreatureStateSkillReady(CreatureStateMachine fsm) : CreatureState(fsm)
{
    public override void OnEnter()
    {
        Owner.Stop(true);
        SetState(FSM.SKILL_ACTION_STATE, StateParam);
    }

    public override void OnExit() => Owner.SkillSystem.UsingSkill = null;
}
