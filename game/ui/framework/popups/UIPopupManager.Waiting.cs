// Popups that wait until no other is open.
public partial class UIPopupManager
{
    readonly Queue<Action> m_ReservedPopups = [];
    readonly FunctionExecutor m_LamdaExecution = new();

    /// <param name="isPass">Asked when its turn has come; if it says no, the popup is dropped.</param>
    public UIPopupManager RegisterPopup<T>(Func<bool> isPass, object param = null) where T : BaseUIPopup
    {
        m_LamdaExecution.AddInstruction(new FunctionExecutor.Instruction(isPass, () => OpenPopup<T>(param)));
        return this;
    }

    public UIPopupManager RegisterPopup<T>(object param = null) where T : BaseUIPopup => RegisterPopup<T>(static () => true, param);

    /// <summary>The oldest one alone, so that each finds the screen empty.</summary>
    public void ExecuteRegisteredPopup()
    {
        if (m_LamdaExecution.TryGetInstruction(out var instruction) && instruction.IsPass()) instruction.Command();
    }

    public void UpdateRegisteredPopup()
    {
        if (!IsAnyPopupOpening) ExecuteRegisteredPopup();
    }

    public void ClearReservation() => m_ReservedPopups.Clear();
}
