/*
 * Separates making objects from finding the classes behind them: a factory can ask an implementor
 * for the class of each abstract type and keep the pairs in DynamicProxyTypeCache, which answers
 * in both directions.
 */
namespace DynamicProxyImplementation;

/// <summary>Makes objects of abstract types.</summary>
public interface IDynamicProxyFactory
{
    T Create<T>(params object[] constructorParameters);
    object Create(Type interfaceType, params object[] constructorParameters);
    /// <summary>The class that stands for the type.</summary>
    Type GetImplementationType(Type interfaceType);
}

/// <summary>Provides the classes that stand for abstract types.</summary>
public interface IDynamicInterfaceImplementor
{
    Type CreateType(Type interfaceType, Type dynamicProxyBaseType);
    Type FindType(Type interfaceType, IEnumerable<Type> classTypes);
}

public class DynamicProxyTypeCache
{
    readonly Dictionary<Type, Type> _interToImplMap = [];
    readonly Dictionary<Type, Type> _implToInterMap = [];

    public DynamicProxyTypeCache(IEnumerable<(Type Abstract, Type Implementation)> pairs)
    {
        foreach (var (type, implementation) in pairs)
        {
            // Add throws on a repeated key in either map, so the pairs stay one to one. Both maps
            // are filled only here.
            _interToImplMap.Add(type, implementation);
            _implToInterMap.Add(implementation, type);
        }
    }

    /// <summary>
    /// Null for a type that isn't listed, which lets a factory fall back to the type itself.
    /// </summary>
    public Type InterfaceToImplType(Type type) => _interToImplMap.GetValueOrDefault(type);
    public Type ImplToInterfaceType(Type type) => _implToInterMap.GetValueOrDefault(type);
    public bool ContainsInterface(Type type) => _interToImplMap.ContainsKey(type);
}
