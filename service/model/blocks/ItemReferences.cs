using System.Collections;
using System.Collections.Concurrent;
using Newtonsoft.Json.Serialization;

namespace KOL.Base;

/// <summary>Finds the items that progress refers to: alone, in lists and dictionaries, and in the records that stand there.</summary>
static class ItemReferences
{
    static readonly FieldContractResolver contracts = new();
    static readonly ConcurrentDictionary<Type, bool> holders = [];

    /// <summary>The inventory holds these. Cash and consumables have no id to find them by, so progress has its own.</summary>
    public static bool IsReference(Type type) => typeof(KolItem).IsAssignableFrom(type) && KolInventory.FamilyOf(type) is not (ItemFamily.Cash or ItemFamily.Consumable);

    public static bool CanHold(Type type) => holders.GetOrAdd(type, static type => CanHold(type, []));

    static bool CanHold(Type type, HashSet<Type> seen) => type is not null && seen.Add(type) && (IsReference(type) || contracts.ResolveContract(type) switch
    {
        JsonArrayContract list => CanHold(list.CollectionItemType, seen),
        JsonDictionaryContract dictionary => CanHold(dictionary.DictionaryValueType, seen),
        JsonObjectContract record => record.Properties.Any(member => CanHold(member.PropertyType, seen)),
        _ => false,
    });

    /// <summary>What may stand in a list of the type. Null for all that is no list.</summary>
    public static Type ElementOf(Type type)
    {
        if (type.IsArray) return type.GetElementType();
        return type is { IsGenericType: true, GenericTypeArguments: [var element] } && typeof(IEnumerable).IsAssignableFrom(type) ? element : null;
    }

    /// <summary>What stands directly in a list, a dictionary or a record that can hold items.</summary>
    public static IEnumerable<object> PartsOf(object holder) => contracts.ResolveContract(holder.GetType()) switch
    {
        JsonObjectContract record => record.Properties.Where(member => CanHold(member.PropertyType)).Select(member => member.ValueProvider!.GetValue(holder)),
        JsonDictionaryContract => ((IDictionary)holder).Values.Cast<object>(),
        _ => ((IEnumerable)holder).Cast<object>(),
    };
}
