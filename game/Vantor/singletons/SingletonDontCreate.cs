namespace Vantor;

/// <summary>One instance for the whole process: the first that somebody constructs.</summary>
public abstract class SingletonDontCreate<T> where T : class, new()
{
    static T InInstance;

    protected SingletonDontCreate() => InInstance ??= this as T;

    public static T Instance => InInstance;

    public static bool IsValid() => InInstance != null;

    /// <summary>Forgets the instance; the next one constructed takes its place.</summary>
    public virtual void Clear() => InInstance = null;
}
