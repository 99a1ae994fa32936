namespace Vantor;

/// <summary>The one component of its class, which outlives scene loads. A copy that arrives with a later scene ends at once.</summary>
public abstract class MonoSingletonDontDestory<T> : Component where T : MonoSingletonDontDestory<T>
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

    protected override void WhenQuit() => UnregisterOnQuit();

    protected virtual void RegisterInstance()
    {
        // Somebody created earlier may have found this one already.
        if (InInstance != null && InInstance != this)
        {
            World.DestroyNow(SceneObject);
            return;
        }
        InInstance = (T)this;
        SceneObject.KeepAcrossScenes();
    }

    protected virtual void UnregisterInstance()
    {
        if (ReferenceEquals(InInstance, this)) InInstance = null;
    }

    protected virtual void UnregisterOnQuit() => InInstance = null;
}
