/// <summary>One way for a unit to behave. Each machine makes its states once and enters them again and again.</summary>
public abstract class BaseUnitState
{
    /// <summary>What the latest entry was given, or null.</summary>
    public IStateParam StateParam { get; private set; }

    public void SetParameter(IStateParam stateParam) => StateParam = stateParam;

    public virtual void OnEnter() { }

    public virtual void OnExit() { }

    public virtual void OnUpdate(float deltaTime) { }
}
