namespace Vantor;

/// <summary>
/// Loads a scene from the moment it is asked for. In the background it stops at 90 % (IsLoad) until SetAfterLoading lets
/// the scene in. Leaving the state ends no load that has begun.
/// </summary>
public class SceneLoadState : BaseGameSubState
{
    const float LoadedUntilActivation = 0.9f;

    public bool IsCompleted { get; set; }
    public bool IsLoad { get; set; }
    public SceneLoad AsyncState { get; set; }
    public bool IsAsyncLoad { get; set; }
    public string SceneName;

    /// <param name="stateParams">The scene's name and, when it should not load in the background, false.</param>
    public override void SetParams(IEventParam stateParams)
    {
        base.SetParams(stateParams);
        AsyncState = null;
        IsCompleted = IsLoad = false;
        if (stateParams.TryCast(out string name)) (SceneName, IsAsyncLoad) = (name, true);
        else if (stateParams.TryCast(out name, out bool isAsync)) (SceneName, IsAsyncLoad) = (name, isAsync);
        Owner.StartRoutine(Main());
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (AsyncState != null && !IsLoad) IsLoad = AsyncState.Progress >= LoadedUntilActivation;
    }

    public override void OnExit()
    {
        base.OnExit();
        RemoveScene();
    }

    public bool IsActiveScene() => AsyncState != null && IsLoad ? AsyncState.AllowActivation : IsCompleted;

    /// <summary>Lets the loaded scene in. Before IsLoad it does nothing: call it again then.</summary>
    public void SetAfterLoading()
    {
        if (AsyncState == null || !IsLoad) return;
        AsyncState.AllowActivation = true;
        Owner.StartRoutine(WaitCompleted());
    }

    /// <summary>A scene that was held back comes in all the same; it is only no longer watched.</summary>
    public void RemoveScene()
    {
        if (AsyncState != null) AsyncState.AllowActivation = true;
        AsyncState = null;
        IsCompleted = IsLoad = false;
    }

    public void LoadLevel() => Owner.StartRoutine(LoadAndFinish());

    IEnumerator<Wait> Main()
    {
        yield return Wait.For(Clear());
        if (IsAsyncLoad) AsyncLoadLevel();
        else LoadLevel();
    }

    static IEnumerator<Wait> Clear()
    {
        var elapsed = 0f;
        var forgetting = Assets.ForgetUnused();
        while (!forgetting.IsCompleted)
        {
            yield return Wait.Frame;
            elapsed += Time.Step;
        }
        yield return Wait.Seconds(Math.Min(0.5f - elapsed, 0.1f));
    }

    void AsyncLoadLevel()
    {
        AsyncState = Scenes.Load(SceneName);
        AsyncState.AllowActivation = false;
    }

    IEnumerator<Wait> LoadAndFinish()
    {
        yield return Scenes.Load(SceneName);
        IsCompleted = IsLoad = true;
    }

    IEnumerator<Wait> WaitCompleted()
    {
        while (AsyncState is { IsDone: false }) yield return Wait.Frame;
        IsCompleted = true;
    }
}
