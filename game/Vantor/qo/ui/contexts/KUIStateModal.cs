/*
 * Ties a modal to the state of the scene it is shown in: StateScene finds the scene, and
 * CurrentSceneState and SetSceneState read and change its state through it. Derived classes say
 * what entering and leaving a state does. The shorter generic forms add no behaviour; each derives
 * from the next longer one and fills in a type argument, with a string-keyed dictionary as the
 * default input or output.
 */
namespace qo;

public interface IUIStateBase
{
    void OnStateEnter();
    void OnStateExit();
}

public interface IUIStateBase<TState>
{
    void SetSceneState(TState state);
}

/// <summary>A modal that belongs to a state of its scene.</summary>
public abstract class KUIStateModal<T, TInput, TOutput, TSceneParam, TState> : KUIModal<T, TInput, TOutput>, IUIStateBase<TState>, IUIStateBase
    where T : KUIStateModal<T, TInput, TOutput, TSceneParam, TState>, new()
    where TSceneParam : KStateSceneParam<TState>
{
    KStateScene<TSceneParam, TState> _stateScene;

    /// <summary>Null while the current scene has no such states.</summary>
    public KStateScene<TSceneParam, TState> StateScene
    {
        get
        {
            // A scene of another kind makes the cast null, so the next call looks again; a scene
            // once found is kept.
            if (_stateScene == null) _stateScene = KSceneManager.Instance.CurrentScene as KStateScene<TSceneParam, TState>;
            return _stateScene;
        }
    }

    /// <summary>
    /// Without a matching scene this is the default of TState, for an enum its zero value.
    /// </summary>
    public TState CurrentSceneState => StateScene is { } scene ? scene.CurrentState : default;

    public virtual void SetSceneState(TState state) => StateScene?.SetState(state);

    public abstract void OnStateEnter();
    public abstract void OnStateExit();
}

public abstract class KUIStateModal<T, TInput, TSceneParam, TState> : KUIStateModal<T, TInput, Dictionary<string, object>, TSceneParam, TState>
    where T : KUIStateModal<T, TInput, TSceneParam, TState>, new()
    where TSceneParam : KStateSceneParam<TState>;

public abstract class KUIStateModal<T, TInput, TState> : KUIStateModal<T, TInput, KStateSceneParam<TState>, TState>
    where T : KUIStateModal<T, TInput, TState>, new();

public abstract class KUIStateModal<T, TState> : KUIStateModal<T, Dictionary<string, object>, TState>
    where T : KUIStateModal<T, TState>, new();
