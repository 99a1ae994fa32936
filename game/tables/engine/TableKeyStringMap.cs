namespace KOL.Vantor.Table;

/// <summary>The row names of all key constants.</summary>
public static class TableKeyStringMap
{
    static readonly Dictionary<Type, Dictionary<ushort, string>> names = [];

    /// <summary>The first map of a class stays.</summary>
    public static void Add(Type type, Dictionary<ushort, string> nameMap) => names.TryAdd(type, nameMap);

    public static string GetStringKey(Type type, ushort idx) =>
        names.TryGetValue(type, out var ofType) && ofType.TryGetValue(idx, out var name) ? name : null;
}
