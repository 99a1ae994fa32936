/// <summary>One service for each type.</summary>
public static class ServiceLocator
{
    static class Container<T>
    {
        public static T Instance;
        public static bool IsRegistered;
    }

    /// <summary>Takes the place of an earlier one.</summary>
    public static void Register<T>(T service) => (Container<T>.Instance, Container<T>.IsRegistered) = (service, true);

    public static T Get<T>() => TryGet(out T service) ? service
        : throw new InvalidOperationException($"Service of type {typeof(T).Name} is not registered");

    public static bool TryGet<T>(out T service)
    {
        service = Container<T>.Instance;
        return Container<T>.IsRegistered;
    }

    public static bool IsRegistered<T>() => Container<T>.IsRegistered;

    public static void Unregister<T>() => (Container<T>.Instance, Container<T>.IsRegistered) = (default, false);

    /// <summary>Leaves the services as they are: each is taken back by its type.</summary>
    public static void Clear() { }
}
