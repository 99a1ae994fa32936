namespace DynamicProxyImplementation;

/// <summary>Makes objects of the classes that stand for abstract types.</summary>
public abstract class ProxyFactory : IDynamicProxyFactory
{
    public abstract Type GetImplementationType(Type interfaceType);

    public T Create<T>(params object[] constructorParameters) => (T)Create(typeof(T), constructorParameters);

    public object Create(Type interfaceType, params object[] constructorParameters) => Activator.CreateInstance(GetImplementationType(interfaceType), constructorParameters);
}
