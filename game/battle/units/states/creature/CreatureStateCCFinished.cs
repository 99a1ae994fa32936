/*
 * Notes the frame on entry and asks for the idle state once Util.IsPassFrame reports two frames
 * gone by.
 */
using Vantor;

/// <summary>Comes to.</summary>
public class CreatureStateCCFinished(CreatureStateMachine fsm) : CreatureState(fsm)
{
    const int Frames = 2;

    int m_StartFrame;

    public override void OnEnter() => m_StartFrame = Time.Frame;

    public override void OnUpdate(float deltaTime)
    {
        if (Util.IsPassFrame(m_StartFrame, Frames)) SetState(FSM.IDLE_STATE, null);
    }
}
