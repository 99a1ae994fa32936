using KOL.Vantor;

/// <summary>Runs the field or a battle in the lobby and prologue scenes. The routines of a battle live on its object.</summary>
public partial class GameManager : MonoSingleton<GameManager>
{
    /// <summary>Null before Initialize and after Release.</summary>
    public StateMachine FSM { get; private set; }

    public void Initialize() => FSM = new StateMachine();

    /// <summary>Leaves the state that is held.</summary>
    public void Release()
    {
        FSM?.Exit();
        FSM = null;
    }

    public void Transition(IState state)
    {
        if (FSM is null) throw new InvalidOperationException($"{this} can't change to {state}: it has not been initialised, or was released.");
        FSM.Transition(state);
    }

    /// <summary>Of exactly this class.</summary>
    public bool IsState<T>() where T : IState => FSM is not null && FSM.IsState<T>();

    /// <summary>Null when the state is of another class.</summary>
    public T GetState<T>() where T : class, IState => FSM?.GetState<T>();

    protected override void EachFrame() => FSM?.Update(App.DeltaTime);
}
