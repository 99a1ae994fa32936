using System.Reflection;

namespace Vantor;

public static partial class Util
{
    public static object CreateInstance(Type type, params object[] args) => Activator.CreateInstance(type, args);

    /// <summary>By full class name, among the classes that live beside T; null for a name that none of them has.</summary>
    public static T CreateInstance<T>(string className, params object[] args) where T : class
    {
        if (!Neighbours<T>.ByName.TryGetValue(className, out var type)) return null;
        if (!typeof(T).IsAssignableFrom(type)) throw new InvalidCastException($"{className} is no {typeof(T).Name}.");
        return (T)CreateInstance(type, args);
    }

    /// <summary>One new object of each class of the game that carries the attribute, by that attribute; null where it is no TInstance.</summary>
    public static IReadOnlyDictionary<TAttribute, TInstance> GetAttributes<TAttribute, TInstance>()
        where TAttribute : Attribute
        where TInstance : class
    {
        var found = new Dictionary<TAttribute, TInstance>();
        foreach (var type in GameTypes.Of<object>())
            if (type.GetCustomAttribute<TAttribute>(inherit: false) is { } marker)
                found.Add(marker, CreateInstance(type) as TInstance);
        return found;
    }

    static class Neighbours<T>
    {
        public static readonly Dictionary<string, Type> ByName = typeof(T).Assembly.GetTypes().ToDictionary(type => type.FullName);
    }
}
