/*
 * Slides the creature from where it stood to a point two units away over 0.2 seconds, then asks
 * for idle. Progress comes from the clock, not from summed frame times.
 */
using Vantor;

/// <summary>Is pushed away, as far as there is ground to stand on.</summary>
public class CreatureStateKnockback(CreatureStateMachine fsm) : CreatureState(fsm)
{
    const float K_KNOCKBACK_DURATION = 0.2f;
    const float K_KNOCKBACK_DISTANCE = 2;

    float StartTime;
    Vector3 StartPosition, EndPosition;

    public override void OnEnter()
    {
        Owner.SkillSystem.CancelActiveSkills();
        Owner.StopAnimation();
        Owner.Stop(true);
        StartTime = (float)Time.Now;
        StartPosition = Owner.Position;
        // The parameter is the point to be pushed from: from (0,0,0), a creature at (3,0,0) ends
        // at (5,0,0).
        EndPosition = StartPosition + (StartPosition - GetParam<Vector3>()).Normalized() * K_KNOCKBACK_DISTANCE;
        FloatingText.Knockback(Owner);
    }

    public override void OnUpdate(float deltaTime)
    {
        if (Util.IsPassTime(StartTime, K_KNOCKBACK_DURATION)) SetState(FSM.IDLE_STATE, null);
        else Push(((float)Time.Now - StartTime) / K_KNOCKBACK_DURATION);
    }

    /// <summary>
    /// Completes the push even when the state is left early.
    /// </summary>
    public override void OnExit() => Push(1);

    void Push(float way)
    {
        // Where no ground is found, this step leaves the creature where it is.
        if (PathfindingUtility.Sample(Vector3.Lerp(StartPosition, EndPosition, Math.Clamp(way, 0, 1)), out var ground)) Owner.Warp(ground);
    }
}
