using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace KOL.Vantor.Table;

/// <summary>The row names of all key constants.</summary>
public static class TableKeyStringMap
{
    static readonly ConcurrentDictionary<Type, string[]> names = [];

    /// <summary>The first map of a class stays.</summary>
    public static void Add(Type type, Dictionary<ushort, string> nameMap)
    {
        var byIndex = new string[nameMap.Count == 0 ? 0 : nameMap.Keys.Max() + 1];
        foreach (var (index, name) in nameMap) byIndex[index] = name;
        Add(type, byIndex);
    }

    public static string GetStringKey(Type type, ushort idx)
    {
        var ofType = NamesOf(type);
        return idx < ofType.Length ? ofType[idx] : null;
    }

    internal static void Add(Type type, string[] byIndex) => names.TryAdd(type, byIndex);

    /// <summary>By index; numbers without a constant have no name.</summary>
    internal static string[] NamesOf(Type type)
    {
        if (names.TryGetValue(type, out var known)) return known;
        // A key class registers itself when it is first used, which may be now.
        RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        return names.TryGetValue(type, out known) ? known : [];
    }
}
