namespace qo;

/// <summary>Runs before a scene is loaded. Name this class itself where there is nothing to run.</summary>
public class KSceneOnSceneLoadingEventHandler : Component
{
    public virtual void OnSceneLoading() { }
}

/// <summary>Runs once the scene before is gone. Name this class itself where there is nothing to run.</summary>
public class KSceneOnSceneUnloadedEventHandler : Component
{
    public virtual void OnSceneUnloaded() { }
}

static class KSceneHandlers
{
    /// <summary>Takes the handler of the scene, or any that lives, or one made for this call alone.</summary>
    public static void Run<T, TNone>(string name, SceneObject scene, Action<T> call) where T : TNone, new() where TNone : Component
    {
        if (typeof(T) == typeof(TNone))
        {
            Log.L("Scene '{0}' doesn't implementing " + name + " event.");
            return;
        }
        var handler = scene?.Get<T>() ?? World.Find<T>();
        var isTemporal = handler is null;
        if (isTemporal)
        {
            Log.L($"Creating temporal {name} object.");
            handler = SceneObject.Create(typeof(T).Name, new T()).Get<T>();
        }
        Log.L("Invoke '{0}' " + name + " event...", typeof(T).Name);
        call(handler);
        if (!isTemporal) return;
        Log.L($"Destroying temporal {name} object.");
        World.Destroy(handler.SceneObject);
    }
}
