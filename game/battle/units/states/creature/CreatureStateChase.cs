/*
 * Takes its target from the state parameter, opens the battle and starts walking, then decides
 * anew on each update. A lost target leads to idle, a blocked skill to the block state, and
 * otherwise it walks on or uses the skill.
 */
using Vantor;

/// <summary>Closes in on its target until the skill that is ready can be used.</summary>
public class CreatureStateChase(CreatureStateMachine fsm) : CreatureState(fsm)
{
    Creature m_Target;

    public override void OnEnter()
    {
        m_Target = GetParam<Creature>();
        Owner.LookAtNearestEnemy();
        Owner.StartBattle(m_Target);
        Owner.Stop(false);
        Owner.SetAnimationInternal(CreatureAnimations.Walk, true, null);
        UnitManager.Instance.Talk();
        OnUpdate(App.DeltaTime);
    }

    public override void OnUpdate(float deltaTime)
    {
        Owner.SetAISpeed(Owner.StatSystem.MoveSpeed);
        var skill = Owner.SkillSystem.FindAvailable(true);
        if (!IsValidTarget(skill, m_Target) || m_Target.HasStatus(Status.NonTargetable))
        {
            SetState(FSM.IDLE_STATE, null);
            return;
        }
        if (IsBlocked(skill))
        {
            SetState(FSM.BLOCK_STATE, null);
            return;
        }
        // The skill's first action picks the target again, so the one checked above may be
        // replaced here.
        m_Target = Owner.ChasingTarget = skill.GetFirstAction().ActionTargetSearcher.GetUniqueTarget();
        // Only a basic attack has to come within range first; other skills are used from any
        // distance.
        if (skill.SkillType == SkillType.BasicAttack && !Util.InDistance(Owner, m_Target, Owner.ScaledAttackRange)) Owner.SetDestination(m_Target.Position);
        else Owner.SkillSystem.Use(m_Target, skill);
    }
}
