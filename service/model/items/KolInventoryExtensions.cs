/*
 * Reads an inventory by item class, with the family that KolInventory.FamilyOf gives a type
 * deciding which map is looked into. GetList refuses the broad base types, picks the held classes
 * through Matching and wraps the items in a KolAccessHistoryEnumerable that carries the
 * inventory's monitor. KolWhere and the sequence GetCount below look for that wrapper, so a
 * command's reads stay noted only as long as the sequence is not turned into a plain one first.
 * GetAll bypasses the wrapper and therefore throws while a monitor is set.
 */
namespace KOL.Base;

/// <summary>What commands ask of all items of a class.</summary>
public static class KolInventoryExtensions
{
    /// <summary>
    /// T is looked up exactly, so items of derived classes are not added up as in GetList.
    /// Stackables count entries, not amounts; cash and consumables give 1 or 0; resources give the
    /// whole map's count whatever T is.
    /// </summary>
    public static int GetCount<T>(this KolInventory inventory) => KolInventory.FamilyOf(typeof(T)) switch
    {
        ItemFamily.Stackable => inventory._customStackableMap.GetValueOrDefault(typeof(T))?.Count ?? 0,
        ItemFamily.Unstackable => inventory.GetUnstackables(typeof(T))?.Count ?? 0,
        ItemFamily.Resource => inventory._resourceMap.Count,
        ItemFamily.Cash => inventory._cashMap.ContainsKey(typeof(T)) ? 1 : 0,
        ItemFamily.Consumable => inventory._consumableMap.ContainsKey(typeof(T)) ? 1 : 0,
        _ => 0,
    };

    /// <summary>The items of the class; for an abstract one, those of all classes that derive from it.</summary>
    public static IEnumerable<T> GetList<T>(this KolInventory inventory) where T : class
    {
        var type = typeof(T);
        // GetList is no iterator, so this throws at the call and not when the items are first
        // enumerated.
        RefuseWholeFamily(type);
        IEnumerable<object> items = KolInventory.FamilyOf(type) switch
        {
            ItemFamily.Stackable => Matching(inventory._customStackableMap.Keys, type).SelectMany(held => inventory._customStackableMap[held].Values),
            ItemFamily.Unstackable => Matching(inventory.UnstackableClasses, type).SelectMany(held => inventory.GetUnstackables(held).Values),
            ItemFamily.Resource => inventory._resourceMap.Values,
            ItemFamily.Cash => Matching(inventory._cashMap.Keys, type).Select(held => inventory._cashMap[held]),
            ItemFamily.Consumable => Matching(inventory._consumableMap.Keys, type).Select(held => inventory._consumableMap[held]),
            _ => [],
        };
        return new KolAccessHistoryEnumerable<T>(inventory.Monitor, items.Cast<T>());
    }

    /// <summary>Not for commands: all blocks would count as touched.</summary>
    public static List<KolItem> GetAll(this KolInventory inventory)
    {
        if (inventory.Monitor is not null) throw new Exception("Cannot get all inventory items when inventory access monitoring.");
        return
        [
            .. inventory._cashMap.Values,
            .. inventory._consumableMap.Values,
            .. inventory._resourceMap.Values,
            .. inventory._customStackableMap.Values.SelectMany(items => items.Values),
            .. inventory.UnstackableClasses.SelectMany(type => inventory.GetUnstackables(type).Values),
        ];
    }

    /// <summary>By id.</summary>
    public static IEnumerable<T> Sort<T>(this IEnumerable<T> idItems) where T : IIdentifiable => idItems.OrderBy(item => item.Id, NameOrder.Instance);

    /// <summary>An array is sorted itself.</summary>
    public static IEnumerable<T> Sort<T>(this IEnumerable<T> items, Comparison<T> comparison) where T : KolItem => items.Sort(Comparer<T>.Create(comparison));

    /// <summary>
    /// An array is reordered in place and returned; other sources are copied and keep their order.
    /// Array.Sort is not stable, so equal items may change places, unlike in the sort by id, which
    /// uses OrderBy.
    /// </summary>
    public static IEnumerable<T> Sort<T>(this IEnumerable<T> items, IComparer<T> comparer) where T : KolItem
    {
        var array = items as T[] ?? items.ToArray();
        Array.Sort(array, comparer);
        return array;
    }

    /// <summary>Of the classes as they are when one begins to look: whoever goes through their items may add the first of another class.</summary>
    static IEnumerable<Type> Matching(IEnumerable<Type> classes, Type type)
    {
        // Without the copy, a class added during the loop would make a dictionary's key enumerator
        // throw. A concrete type matches only itself, even if other held classes derive from it.
        foreach (var held in classes.ToArray())
            if (type.IsAbstract ? type.IsAssignableFrom(held) : type == held) yield return held;
    }

    static void RefuseWholeFamily(Type type)
    {
        // KolConsumableItem<long> is reduced to KolConsumableItem<> and refused, while
        // KolRegenLife, which derives from it but is not generic itself, passes.
        var generic = type.IsGenericType ? type.GetGenericTypeDefinition() : type;
        if (generic == typeof(KolConsumableItem<>)) throw new NotSupportedException("KolConsumableItem<> Type is not supported");
        if (generic == typeof(KolStackableItem<>)) throw new NotSupportedException("KolStackableItem Type is not supported");
        if (type == typeof(KolUnstackableItem) || type == typeof(KolResourceItem) || type == typeof(KolCash)) throw new NotSupportedException($"{type.Name} Type is not supported");
    }
}

public static class KolEnumerableExtensions
{
    /// <summary>Items that a command looks at stay noted behind the condition.</summary>
    public static IEnumerable<T> KolWhere<T>(this IEnumerable<T> source, Func<T, bool> predicate) =>
        source is KolAccessHistoryEnumerable<T> noted ? new KolAccessHistoryEnumerable<T>(noted, predicate) : source.Where(predicate);

    /// <summary>Counting looks at the class as a whole.</summary>
    public static int GetCount<T>(this IEnumerable<T> items)
    {
        // Sequences without the wrapper are counted by LINQ, and null counts as 0.
        if (items is not KolAccessHistoryEnumerable<T> noted) return items?.Count() ?? 0;
        noted.AccessItemCount(typeof(T));
        return noted.CountUnnoted();
    }
}
