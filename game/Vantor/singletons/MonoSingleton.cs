namespace Vantor;

/// <summary>The one component of its class, as long as a scene holds it.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    static T InInstance;

    public static T Instance
    {
        get
        {
            if (InInstance == null) InInstance = World.Find<T>();
            return InInstance;
        }
    }

    public static bool IsValid() => Instance != null;

    protected override void WhenCreated() => RegisterInstance();

    protected override void WhenDestroyed() => UnregisterInstance();

    protected virtual void RegisterInstance()
    {
        if (InInstance == null) InInstance = (T)this;
    }

    /// <summary>Whichever one ends, the next access looks for one that is left.</summary>
    protected virtual void UnregisterInstance() => InInstance = null;
}
