namespace Vantor;

/// <summary>What it takes to go back to a state that was left.</summary>
public class ChangeStateInfo(Type type, IEventParam param)
{
    public IEventParam StateParams = param;
    public Type StateType = type;
}
