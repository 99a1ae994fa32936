/*
 * Takes a scene's first state from the parameter it is opened with; later changes go through
 * SetState, which each concrete scene implements.
 */
namespace qo;

/// <summary>A scene that is in one of several states.</summary>
public abstract class KStateScene<TSceneParam, TState> : KScene<TSceneParam> where TSceneParam : KStateSceneParam<TState>
{
    public TState CurrentState { get; protected set; }

    public override void OnSceneLoaded(TSceneParam sceneParam)
    {
        // Without a parameter CurrentState stays as it was, default(TState) if nothing has set it.
        if (sceneParam is not null) CurrentState = sceneParam.State;
    }

    public abstract void SetState(TState state);
}

public abstract class KStateScene<TState> : KStateScene<KStateSceneParam<TState>, TState>;
