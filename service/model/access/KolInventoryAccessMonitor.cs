namespace KOL.Base;

/// <param name="itemId">Empty where the class as a whole is meant.</param>
public readonly record struct KolItemAccessLogKey(Type itemClassType, string itemId);

/// <summary>Which items were touched.</summary>
public class KolInventoryAccessMonitor
{
    public Dictionary<KolItemAccessLogKey, KolDataAccessType> InvenAccess { get; private set; } = [];

    /// <summary>The parts of progress whose items are noted already. Friends of each other lead back to where one began.</summary>
    readonly HashSet<object> lookedThrough = new(ReferenceEqualityComparer.Instance);

    public void Reset()
    {
        InvenAccess = [];
        lookedThrough.Clear();
    }

    public void AccessItem(Type itemClassType, string uniqueId, KolDataAccessType accessType)
    {
        var key = new KolItemAccessLogKey(itemClassType, uniqueId ?? "");
        if (!InvenAccess.TryGetValue(key, out var before) || before == KolDataAccessType.Read) InvenAccess[key] = accessType;
        else if (accessType != before && accessType != KolDataAccessType.Read) throw new InvalidOperationException("Can't change access type.");
    }

    /// <summary>For items that were not looked up by their class.</summary>
    internal void ReadItem(object item) => AccessItem(item is KolResourceItem ? typeof(KolResourceItem) : item.GetType(), (item as IIdentifiable)?.Id, KolDataAccessType.Read);

    /// <summary>For a part of progress: whoever gets it may change the items in it.</summary>
    internal void ReadItemsIn(object part)
    {
        if (part is null || !ItemReferences.CanHold(part.GetType())) return;
        if (ItemReferences.IsReference(part.GetType())) ReadItem(part);
        else if (lookedThrough.Add(part))
            foreach (var inner in ItemReferences.PartsOf(part)) ReadItemsIn(inner);
    }

    /// <summary>An abstract class stands for all that derive from it: it has no block of its own.</summary>
    public void AccessItemCount(Type itemClassType)
    {
        foreach (var type in itemClassType.IsAbstract ? KolItemTypeHelper.Named.Where(type => !type.IsAbstract && itemClassType.IsAssignableFrom(type)) : [itemClassType])
            InvenAccess.TryAdd(new KolItemAccessLogKey(type, ""), KolDataAccessType.Read);
    }

    /// <summary>The keys of the blocks that the touched items stand in.</summary>
    public HashSet<string> GenerateInvenAccessHistory(Dictionary<KolDataType, Dictionary<string, string>> orgCachedHashDic) =>
        [.. InvenAccess.Keys.Select(key => KolDataBlockId.GetDataBlockId(key.itemClassType, null, orgCachedHashDic))];
}

public static class KolDataBlockId
{
    /// <summary>Only the class decides.</summary>
    public static string GetDataBlockId(Type itemClassType, string itemType, Dictionary<KolDataType, Dictionary<string, string>> cachedHashDic)
    {
        if (typeof(IKolStackableItem).IsAssignableFrom(itemClassType) || typeof(KolUnstackableItem).IsAssignableFrom(itemClassType)) return KolItemTypeHelper.GetNameByType(itemClassType);
        if (typeof(KolResourceItem).IsAssignableFrom(itemClassType)) return KolItemKeyType.resource.GetKey();
        if (typeof(IKolConsumableItem).IsAssignableFrom(itemClassType) || typeof(KolCash).IsAssignableFrom(itemClassType)) return KolItemKeyType.consumable.GetKey();
        throw new InvalidOperationException("Unknown item type");
    }

    public static string GetDataBlockId(string itemClassType, string itemType, Dictionary<KolDataType, Dictionary<string, string>> cachedHashDic) =>
        GetDataBlockId(KolItemTypeHelper.GetTypeByName(itemClassType), itemType, cachedHashDic);
}
