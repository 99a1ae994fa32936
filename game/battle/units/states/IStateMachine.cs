/// <summary>
/// Drives a state machine without knowing its owner's type.
/// </summary>
public interface IStateMachine
{
    void Release();
    void SetState(BaseUnitState state, IStateParam stateParam);
    void UpdateState(float deltaTime);
}
