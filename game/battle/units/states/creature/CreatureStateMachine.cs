/// <summary>How a creature fights by itself.</summary>
public class CreatureStateMachine : UnitStateMachine<Creature>
{
    /// <summary>
    /// These states exist for creatures only; the idle, chase and dead states filled in below are
    /// inherited fields. States name each other through FSM, so a new one needs a field here and a
    /// line in the constructor.
    /// </summary>
    public readonly BaseUnitState SKILL_READY_STATE;
    public readonly BaseUnitState SKILL_ACTION_STATE;
    public readonly BaseUnitState SKILL_FINISH_STATE;
    public readonly BaseUnitState PARALYSIS_STATE;
    public readonly BaseUnitState EXHAUST_STATE;
    public readonly BaseUnitState CC_FINISHED_STATE;
    public readonly BaseUnitState APPEARANCE_STATE;
    public readonly BaseUnitState BLOCK_STATE;
    public readonly BaseUnitState KNOCKBACK_STATE;

    /// <summary>
    /// Each state is made once and entered again and again, so whatever it keeps in its own fields
    /// has to be set afresh in its OnEnter.
    /// </summary>
    public CreatureStateMachine()
    {
        IDLE_STATE = new CreatureStateIdle(this);
        CHASE_STATE = new CreatureStateChase(this);
        DEAD_STATE = new CreatureStateDead(this);
        SKILL_READY_STATE = new CreatureStateSkillReady(this);
        SKILL_ACTION_STATE = new CreatureStateSkillAction(this);
        SKILL_FINISH_STATE = new CreatureStateSkillFinish(this);
        PARALYSIS_STATE = new CreatureStateParalysis(this);
        EXHAUST_STATE = new CreatureStateExhaust(this);
        CC_FINISHED_STATE = new CreatureStateCCFinished(this);
        APPEARANCE_STATE = new CreatureStateAppearance(this);
        BLOCK_STATE = new CreatureStateBlock(this);
        KNOCKBACK_STATE = new CreatureStateKnockback(this);
    }
}
