namespace Vantor;

/// <summary>Runs screens and the popups on them. The back key closes the topmost popup.</summary>
public class UIStateManager() : StateManager<UIStateManager, BaseUIState, BaseUISubState>(rollback: true)
{
    public BaseUIState GetCurState() => MainFSM?.CurrentState as BaseUIState;

    /// <summary>The answer stands in OutParams; call Remove once it is read.</summary>
    public static EventMessage SendDontRemove(string msg, IEventParam ps) => Ask(msg, ps);

    protected override void EachFrame()
    {
        base.EachFrame();
        if (Input.WentDown(Key.Escape)) Send("ClosePopup");
    }

    protected override void Tell(EventMessage msg)
    {
        GetCurState()?.OnEvent(msg);
        (MainFSM.NextState as BaseUIState)?.OnEvent(msg);
        for (var i = SubFSM.CurrentStates.Count - 1; i >= 0; i--)
            if (i < SubFSM.CurrentStates.Count) (SubFSM.CurrentStates[i] as BaseUISubState)?.OnEvent(msg);
    }
}
