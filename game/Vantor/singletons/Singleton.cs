namespace Vantor;

/// <summary>One instance for the whole process, built when first asked for.</summary>
public abstract class Singleton<T> where T : class, new()
{
    static T InInstance;

    public static T Instance => InInstance ??= new T();

    public static bool IsValid() => InInstance != null;

    /// <summary>Forgets the instance; the next one asked for is new.</summary>
    public virtual void Clear() => InInstance = null;
}
