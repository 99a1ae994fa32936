namespace Vantor;

/// <summary>The one component of its class, made when first asked for; it outlives scene loads.</summary>
public abstract class MonoSingletonWithCreateDontDestory<T> : Component where T : MonoSingletonWithCreateDontDestory<T>, new()
{
    static T InInstance;

    public static T Instance
    {
        get
        {
            if (InInstance == null) InInstance = World.Find<T>();
            if (InInstance == null) InInstance = SceneObject.Create("Singleton of " + typeof(T), new T()).Get<T>();
            return InInstance;
        }
    }

    /// <summary>Neither looks for one nor makes it.</summary>
    public static bool IsValid() => InInstance != null;

    protected override void WhenCreated() => RegisterInstance();

    protected override void WhenDestroyed() => UnregisterInstance();

    protected override void WhenQuit() => UnregisterOnQuit();

    protected virtual void RegisterInstance()
    {
        if (InInstance == null) InInstance = (T)this;
        InInstance.SceneObject.KeepAcrossScenes();
    }

    /// <summary>Whichever one ends, the next access looks for one that is left.</summary>
    protected virtual void UnregisterInstance() => InInstance = null;

    protected virtual void UnregisterOnQuit() => InInstance = null;
}
