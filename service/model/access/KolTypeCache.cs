using System.Collections.Concurrent;
using System.Reflection;

namespace KOL.Base;

public record DataAccessInfo(MemberInfo Member, DataAccessAttribute Attr, bool IsProperty)
{
    /// <summary>Items can stand in it. Groups of play data answer for their own members.</summary>
    internal bool HoldsItems { get; } = Member is PropertyInfo property && !typeof(KolPlayData).IsAssignableFrom(property.PropertyType) && ItemReferences.CanHold(property.PropertyType);
}

/// <summary>Which classes are game data and which of their members are noted. Abstract classes are asked about too: accessors name the class that declares them.</summary>
public static class KolTypeCache
{
    static readonly Lazy<HashSet<Type>> kolDataClassTypes = new(() => [.. ServiceTypes.All.Where(type =>
        type is { IsClass: true, IsAbstract: false, IsGenericType: false } && typeof(KolData).IsAssignableFrom(type))]);
    static readonly ConcurrentDictionary<Type, Dictionary<string, DataAccessInfo>> dataAccessMembers = [];
    static readonly ConcurrentDictionary<MemberInfo, DataAccessAttribute> dataAccessAttrs = [];

    /// <summary>The classes that objects are made of.</summary>
    public static IReadOnlyCollection<Type> GetKolDataTypes() => kolDataClassTypes.Value;

    public static bool IsKolDataType(Type type) => kolDataClassTypes.Value.Contains(type);

    public static FieldAttribute GetFieldAttr(MemberInfo member) => GetDataAccessAttr(member) as FieldAttribute;

    public static PlayDataAttribute GetPlayDataAttr(MemberInfo member) => GetDataAccessAttr(member) as PlayDataAttribute;

    /// <summary>An overriding member has the attribute of what it overrides.</summary>
    public static DataAccessAttribute GetDataAccessAttr(MemberInfo member) =>
        dataAccessAttrs.GetOrAdd(member, static member => member.GetCustomAttribute<DataAccessAttribute>());

    /// <param name="includeField">Plain fields count too.</param>
    public static DataAccessInfo GetDataAccessProperty(Type type, string name, bool includeField)
    {
        var info = dataAccessMembers.GetOrAdd(type, MembersOf).GetValueOrDefault(name);
        return includeField || info is { IsProperty: true } ? info : null;
    }

    static Dictionary<string, DataAccessInfo> MembersOf(Type type) => type
        .GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
        .Where(member => member is PropertyInfo or FieldInfo && GetDataAccessAttr(member) is not null)
        .ToDictionary(member => member.Name, member => new DataAccessInfo(member, GetDataAccessAttr(member), member is PropertyInfo));
}
