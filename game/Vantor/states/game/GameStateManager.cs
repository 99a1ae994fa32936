namespace Vantor;

/// <summary>Runs the game's flow: one scene state, such as title or lobby, with sub-states beside it.</summary>
public class GameStateManager() : StateManager<GameStateManager, BaseGameState, BaseGameSubState>(rollback: false)
{
    public BaseGameState GetCurrentState() => MainFSM?.CurrentState as BaseGameState;

    /// <summary>The answer stands in OutParams; call Remove once it is read.</summary>
    public static EventMessage SendEventMessageDontRemove(string msg, IEventParam ps) => Ask(msg, ps);

    protected override void Tell(EventMessage msg)
    {
        GetCurrentState()?.OnEvent(msg);
        // Sub-states that are added at once while the message goes round hear it too.
        for (var i = 0; i < SubFSM.CurrentStates.Count; i++)
            (SubFSM.CurrentStates[i] as BaseGameSubState)?.OnEvent(msg);
    }
}
