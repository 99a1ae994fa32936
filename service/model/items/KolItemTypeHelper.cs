using System.Reflection;

namespace KOL.Base;

/// <summary>Knows item classes by their names. The first class of a name wins.</summary>
public static class KolItemTypeHelper
{
    static readonly Dictionary<string, Type> nameMap = [];
    static readonly Dictionary<Type, string> typeMap = [];

    static KolItemTypeHelper()
    {
        foreach (var type in ServiceTypes.All)
        {
            if (type.GetCustomAttribute<ItemAttribute>()?.Name is not { } name) continue;
            nameMap.TryAdd(name, type);
            typeMap.TryAdd(type, name);
        }
    }

    internal static IEnumerable<Type> Named => typeMap.Keys;

    public static Type GetTypeByName(string name) => name is null ? null : nameMap.GetValueOrDefault(name);

    public static string GetNameByType(Type type) => type is null ? null : typeMap.GetValueOrDefault(type);

    /// <summary>For classes that could not be read without one.</summary>
    internal static string NeededNameOf(Type type) => GetNameByType(type) ?? throw new InvalidOperationException($"{type.Name} needs a name: mark it with Item.");

    /// <summary>Classes without a name go by their own.</summary>
    internal static string NameOf(Type type) => GetNameByType(type) ?? type.Name;
}

/// <summary>The groups that hold items of many classes.</summary>
public enum KolItemKeyType
{
    consumable = 0,
    resource = 1,
}

public static class KolItemKeyTypeExtensions
{
    public static string GetKey(this KolItemKeyType key) => key switch
    {
        KolItemKeyType.consumable => "Consumable",
        KolItemKeyType.resource => "Resource",
        _ => throw new InvalidOperationException($"Not Existing enum?? {key}"),
    };
}
