/*
 * Maps abstract play data types to their prewritten classes. The constructor pairs them up once
 * through FindType, and Create in the base class then asks GetImplementationType for the class to
 * instantiate.
 */
namespace DynamicProxyImplementation;

/// <summary>Finds classes that were written ahead of time: "Stage" is implemented by "Stage_Impl".</summary>
public class StaticProxyImplementor : IDynamicInterfaceImplementor
{
    public Type CreateType(Type interfaceType, Type dynamicProxyBaseType) => throw new NotSupportedException("Classes are written ahead of time.");

    /// <summary>
    /// Name is without the namespace, so the assignability check is what keeps out a namesake from
    /// elsewhere.
    /// </summary>
    public Type FindType(Type interfaceType, IEnumerable<Type> classTypes) =>
        classTypes.FirstOrDefault(type => type.Name == interfaceType.Name + "_Impl" && interfaceType.IsAssignableFrom(type));
}

/// <typeparam name="T">The base of the classes.</typeparam>
public class StaticProxyFactory<T> : ProxyFactory where T : DynamicProxy
{
    readonly StaticProxyImplementor interfaceImplementor = new();
    readonly DynamicProxyTypeCache typeCache;

    /// <summary>
    /// The cache walks the query at once, so a missing class throws here and not at the first
    /// Create.
    /// </summary>
    public StaticProxyFactory(IEnumerable<Type> types) => typeCache = new DynamicProxyTypeCache(types
        .Where(type => type.IsAbstract && typeof(KolPlayData).IsAssignableFrom(type) && type != typeof(KolPlayData) && type != typeof(KolUserGameData))
        .Select(type => (type, interfaceImplementor.FindType(type, KolTypeCache.GetKolDataTypes())
            ?? throw new NotImplementedException($"Implementation class for interface {type.FullName} not found"))));

    /// <summary>Concrete classes stand for themselves.</summary>
    public override Type GetImplementationType(Type interfaceType)
    {
        ArgumentNullException.ThrowIfNull(interfaceType);
        // An abstract type left out of the cache also comes back as itself, and Create then fails
        // on it.
        return typeCache.InterfaceToImplType(interfaceType) ?? interfaceType;
    }
}
