/// <summary>Leads an actor through its states, of which it has one of each class.</summary>
public interface IStateService
{
    /// <summary>Takes effect at once. A class without a state changes nothing.</summary>
    /// <param name="canTransitionSelf">Leaves and enters the state again when it is the current one.</param>
    void Transition<T>(bool canTransitionSelf = false) where T : IState;

    /// <summary>The first one of a class counts.</summary>
    void AddState<T>(T state) where T : IState;

    void Update(float deltaTime);

    /// <summary>Of exactly this class.</summary>
    bool IsState<T>() where T : IState;
}
