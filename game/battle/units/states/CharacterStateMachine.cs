/// <summary>What a tamer does in battle: stand there.</summary>
public class CharacterStateMachine : UnitStateMachine<Tamer>
{
    /// <summary>
    /// Has to be there before Initialize, which enters it. The chase and dead states stay null, and
    /// SetState throws on null.
    /// </summary>
    public CharacterStateMachine() => IDLE_STATE = new CharacterStateIdle(this);
}

public abstract class CharacterState(CharacterStateMachine fsm) : UnitState<CharacterStateMachine, Tamer>(fsm);

public class CharacterStateIdle(CharacterStateMachine fsm) : CharacterState(fsm)
{
    public override void OnEnter()
    {
        Owner.Stop(true);
        // Passing null also drops the previous clip's event callback.
        Owner.SetAnimationInternal(TamerAnimations.Idle, true, null);
    }
}
