/*
 * Hands out factories for game data. DefaultFactory is one shared StaticProxyFactory, built at the
 * first read; CreateAccessMonitoringFactory wraps it for one player, so that KolData objects made
 * through the wrapper get their _RootUserGameData.
 */
using DynamicProxyImplementation;

namespace KOL.Base;

/// <summary>Makes all objects of game data.</summary>
public static class KolDataFactory
{
    static readonly Lock LockObject = new();
    static IDynamicProxyFactory defaultFactory;

    /// <summary>Fails as long as one class of play data isn't implemented.</summary>
    public static IDynamicProxyFactory DefaultFactory
    {
        get
        {
            // Two first readers would otherwise each build a factory. When building throws, the
            // field stays null and the next read tries again.
            lock (LockObject)
                return defaultFactory ??= new StaticProxyFactory<KolAccessLoggingDynamicProxy>(ServiceTypes.All.Where(type => !type.IsGenericType && typeof(KolData).IsAssignableFrom(type)));
        }
    }

    public static IDynamicProxyFactory CreateAccessMonitoringFactory(KolUserGameData userGameData) => new KolDataAccessLoggingFactory(userGameData, DefaultFactory);
}

/// <summary>What it makes belongs to one player's data.</summary>
public class KolDataAccessLoggingFactory(KolUserGameData _rootUserGameData, IDynamicProxyFactory baseFactory) : IDynamicProxyFactory
{
    public T Create<T>(params object[] constructorParameters) => (T)Create(typeof(T), constructorParameters);

    public object Create(Type interfaceType, params object[] constructorParameters)
    {
        var made = baseFactory.Create(interfaceType, constructorParameters);
        // Set only after the constructor has run, so a constructor can't rely on it.
        if (made is KolData data) data._RootUserGameData = _rootUserGameData;
        return made;
    }

    public Type GetImplementationType(Type interfaceType) => null;
}
