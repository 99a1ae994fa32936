namespace qo;

/// <summary>Stands for a scene, once in each. The scene manager opens scenes by their classes.</summary>
public abstract class KScene : Component
{
    public Scene SceneHandle { get; internal set; }

    /// <summary>The scene has been loaded.</summary>
    public abstract void InvokeInitScene(KSceneParam sceneParam);

    /// <summary>Another scene will replace it.</summary>
    public abstract void InvokeOnSceneUnloading();
}

/// <summary>A scene with a parameter S, a handler B that runs before it is loaded and a handler A that runs once the scene before it is gone.</summary>
public abstract class KScene<S, B, A> : KScene
    where S : KSceneParam
    where B : KSceneOnSceneLoadingEventHandler, new()
    where A : KSceneOnSceneUnloadedEventHandler, new()
{
    public S Param { get; private set; }

    public Type ParamType => typeof(S);

    public override void InvokeInitScene(KSceneParam sceneParam)
    {
        if (sceneParam is not (null or S))
        {
            Log.E("Cannot initialize scene. SceneParam type is different. current='{0}', required={1}", sceneParam.GetType(), typeof(S));
            return;
        }
        Param = (S)sceneParam;
        Log.L("Calling Scene '{0}' OnSceneStart", GetType().Name);
        OnSceneLoaded(Param);
    }

    public override void InvokeOnSceneUnloading()
    {
        Log.L("Calling Scene '{0}' BeforeSceneEnd", GetType().Name);
        OnSceneUnloading();
    }

    public virtual void OnSceneLoaded(S sceneParam) { }

    public virtual void OnSceneUnloading() => Log.L("BeforeSceneEnd() is not implemented.");

    public static void InvokeOnSceneLoading(SceneObject scene) =>
        KSceneHandlers.Run<B, KSceneOnSceneLoadingEventHandler>("BeforeLoad", scene, handler => handler.OnSceneLoading());

    public static void InvokeOnSceneUnloaded(SceneObject scene) =>
        KSceneHandlers.Run<A, KSceneOnSceneUnloadedEventHandler>("AfterUnload", scene, handler => handler.OnSceneUnloaded());
}

/// <summary>A scene with handlers and without a parameter.</summary>
public abstract class KScene<B, A> : KScene<KSceneParam, B, A>
    where B : KSceneOnSceneLoadingEventHandler, new()
    where A : KSceneOnSceneUnloadedEventHandler, new()
{
    public override void OnSceneLoaded(KSceneParam sceneParam) => OnSceneLoaded();

    public virtual void OnSceneLoaded() { }
}

/// <summary>A scene with a parameter and without handlers.</summary>
public abstract class KScene<S> : KScene<S, KSceneOnSceneLoadingEventHandler, KSceneOnSceneUnloadedEventHandler> where S : KSceneParam;

public class KSimpleScene : KScene<KSceneOnSceneLoadingEventHandler, KSceneOnSceneUnloadedEventHandler>;
