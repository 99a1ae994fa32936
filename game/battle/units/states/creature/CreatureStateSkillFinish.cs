/// <summary>Catches its breath after a basic attack, for the rest of its attack cycle.</summary>
public class CreatureStateSkillFinish(CreatureStateMachine fsm) : CreatureState(fsm)
{
    float m_Duration, m_Time;

    public override void OnEnter()
    {
        m_Duration = GetParam<float>();
        m_Time = 0;
        Rest();
    }

    public override void OnUpdate(float deltaTime)
    {
        if (TryUseActiveSkill()) return;
        m_Time += deltaTime;
        if (m_Time >= m_Duration) SetState(FSM.IDLE_STATE, null);
    }
}
