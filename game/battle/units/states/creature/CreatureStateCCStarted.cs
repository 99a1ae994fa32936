/// <summary>Somebody else has taken control: it stands until the buff ends that put it here.</summary>
public abstract class CreatureStateCCStarted(CreatureStateMachine fsm) : CreatureState(fsm)
{
    public override void OnEnter()
    {
        Rest();
        Owner.SkillSystem.CancelSkill(SkillCancelTiming.CC);
    }
}

public class CreatureStateParalysis(CreatureStateMachine fsm) : CreatureStateCCStarted(fsm);

public class CreatureStateExhaust(CreatureStateMachine fsm) : CreatureStateCCStarted(fsm);
