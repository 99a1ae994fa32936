namespace DynamicProxyImplementation;

/// <summary>Writes the classes while the program runs. Game data doesn't need it: its classes are written ahead of time.</summary>
/// <typeparam name="T">The base of the classes.</typeparam>
public class DynamicProxyFactory<T> : ProxyFactory where T : DynamicProxy
{
    readonly DynamicInterfaceImplementor interfaceImplementor = new();
    readonly DynamicProxyTypeCache typeCache;

    public DynamicProxyFactory(IEnumerable<Type> types)
    {
        (Type Abstract, Type Implementation)[] pairs = [.. types.Select(type => (type, interfaceImplementor.CreateType(type, typeof(T))))];
        typeCache = new DynamicProxyTypeCache(pairs);
        Type[] made = Array.ConvertAll(pairs, pair => pair.Implementation);
        AssemblyUtil.AddTypes(made);
        AssemblyUtil.AddAssemblies(made);
    }

    public override Type GetImplementationType(Type interfaceType)
    {
        ArgumentNullException.ThrowIfNull(interfaceType);
        if (interfaceType.IsAbstract) return typeCache.InterfaceToImplType(interfaceType);
        return typeCache.ImplToInterfaceType(interfaceType) is not null ? interfaceType : throw new ArgumentException("interfaceType must be an interface!");
    }
}
