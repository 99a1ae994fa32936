namespace KOL.Base;

public static partial class Utility
{
    /// <summary>Assignability that also understands open generic definitions, such as List&lt;&gt;.</summary>
    public static bool IsAssignableFrom(Type superType, Type targetType)
    {
        if (!superType.IsGenericTypeDefinition) return superType.IsAssignableFrom(targetType);
        return IsMadeFrom(targetType, superType)
            || targetType.GetInterfaces().Any(type => IsMadeFrom(type, superType))
            || targetType.BaseClasses().Any(type => IsMadeFrom(type, superType));
    }

    static bool IsMadeFrom(Type type, Type definition) => type.IsGenericType && type.GetGenericTypeDefinition() == definition;

    /// <summary>Every known type that is a T, with T itself, interfaces and abstract classes.</summary>
    public static List<Type> GetTypesWithInterface<T>() => AssemblyUtil.GetAllTypes().Where(typeof(T).IsAssignableFrom).ToList();

    /// <summary>
    /// Pairs each class that is a T with its own service interface, or with itself when it has none. The names of both
    /// contain the postfix, in any case; classes named like mocks are left out.
    /// </summary>
    public static List<InheritType> GetInheritClassTypesWithInterface<T>(string postfixContainsIgnoreCase)
    {
        var pairs = new List<InheritType>();
        foreach (var type in GetTypesWithInterface<T>().Where(type => type.IsClass && !type.IsGenericType && !type.IsAbstract))
        {
            var end = type.Name.LastIndexOf(postfixContainsIgnoreCase, StringComparison.OrdinalIgnoreCase);
            if (end < 0)
                throw new ArgumentOutOfRangeException(nameof(postfixContainsIgnoreCase), $"{type.FullName} is a {typeof(T).Name}: put \"{postfixContainsIgnoreCase}\" into its name.");
            if (type.Name[..end].Contains("mock", StringComparison.OrdinalIgnoreCase)) continue;
            pairs.Add(new(FindServiceInterface<T>(type, postfixContainsIgnoreCase) ?? type, type));
        }
        return pairs;
    }

    static Type FindServiceInterface<T>(Type type, string postfix) => type.GetInterfaces().FirstOrDefault(found =>
        !found.IsGenericType
        && found.Name.Contains(postfix, StringComparison.OrdinalIgnoreCase)
        && found != typeof(T)
        && typeof(T).IsAssignableFrom(found));
}
