/// <summary>The player explores a field.</summary>
public class FieldState(int field) : IState
{
    /// <summary>The level of the field.</summary>
    public int Field { get; } = field;

    public void OnEnter()
    {
        UIManager.SetRoot(UIRootSettingType.Field);
        EventManager.Send(EventName.Field.Start, Field.ToString());
    }

    public void OnExit() { }

    public void OnUpdate(float deltaTime) { }
}
