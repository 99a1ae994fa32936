/*
 * Turns an inventory into JSON texts by block key, and such texts into items again. Writing
 * collects each group from the inventory's maps under the items' names. Reading finds the class
 * that a key stands for, reads the group as a dictionary of that class and places each item by its
 * family. Cash is split into one entry for each kind on the way out and put together on the way
 * in. Item arrays use settings of their own.
 */
using Newtonsoft.Json;

namespace KOL.Base;

/// <summary>An inventory as blocks: one for all cash and consumables, one for all resources, and one for each other class.</summary>
public static class KolInventoryJsonConvert
{
    /// <summary>
    /// Has to stand above the settings: static fields are initialized from top to bottom, and both
    /// settings call With on it.
    /// </summary>
    static readonly FieldContractResolver resolver = new() { ItemsIn = UnreadableCopyConverter.For };
    static readonly JsonSerializerSettings settings = resolver.With(new KolDictionaryJsonConverter());
    static readonly JsonSerializerSettings itemSettings = resolver.With(new KolArrayJsonConverter());

    /// <param name="keys">The blocks that are wanted, null for all. Those without items are left out.</param>
    public static Dictionary<string, string> SerializeInventory(KolInventory inventory, ICollection<string> keys)
    {
        Dictionary<string, string> texts = [];
        Write(KolItemKeyType.consumable.GetKey(), () => ConsumablesOf(inventory));
        Write(KolItemKeyType.resource.GetKey(), () => Items(inventory._resourceMap));
        foreach (var (type, items) in inventory._customStackableMap) Write(KeyTypeToString(type), () => Items(items));
        foreach (var type in inventory.UnstackableClasses) Write(KeyTypeToString(type), () => Items(inventory.GetUnstackables(type)));
        return texts;

        // The group is only collected if its key is wanted. With keys null the test compares null
        // with false and passes; an empty collection lets nothing through.
        void Write(string key, Func<Dictionary<string, KolData>> find)
        {
            if (keys?.Contains(key) != false && find() is { Count: > 0 } items) texts.Add(key, JsonConvert.SerializeObject(items, settings));
        }

        // A dictionary of a narrower class can't be cast to one of KolData, so the entries are
        // copied. KolDictionaryJsonConverter also looks at this value type when it writes.
        static Dictionary<string, KolData> Items<T>(Dictionary<string, T> items) where T : KolData => items.ToDictionary(item => item.Key, item => (KolData)item.Value);
    }

    /// <summary>
    /// Cash and consumables share one dictionary, so a name that occurs twice throws. Empty cash
    /// slots are left out, which loses nothing: the name tells the kind, and PlaceConsumable finds
    /// the slot by it.
    /// </summary>
    static Dictionary<string, KolData> ConsumablesOf(KolInventory inventory)
    {
        Dictionary<string, KolData> items = [];
        foreach (var (type, cash) in inventory._cashMap)
            for (var kind = 0; kind < cash.CashValues.Length; kind++)
                if (cash.CashValues[kind] is { } value) items.Add(KolItemNames.OfCashKind(type, kind), value);
        foreach (var (type, item) in inventory._consumableMap) items.Add(KolItemTypeHelper.NameOf(type), item);
        return items;
    }

    /// <summary>Adds the blocks to the inventory, or to a new one.</summary>
    public static KolInventory DeserializeInventory(KolUserGameData userGameData, KolInventory originInventory, Dictionary<string, string> deserialDic)
    {
        // A given inventory is changed in place and keeps what the blocks don't mention. Keys that
        // stand for no class are passed over.
        var inventory = originInventory ?? new KolInventory();
        inventory.SetAccessMonitor(userGameData);
        foreach (var (key, text) in deserialDic)
            if (KolInventory.KeyStringToType(key) is { } type) Read(inventory, type, new StringReader(text));
        return inventory;
    }

    internal static void Read(KolInventory inventory, Type type, TextReader text)
    {
        foreach (var (name, item) in ReadGroup(type, text))
        {
            // Items take over the root that the inventory has at this moment, so it must be set
            // before reading starts.
            item._RootUserGameData = inventory._RootUserGameData;
            Place(inventory, type, name, item);
        }
    }

    /// <summary>
    /// Runs only when enumerated. The whole group is deserialized before the first item is handed
    /// out, so a broken text places none of its items. The text "null" gives no items.
    /// </summary>
    static IEnumerable<(string, KolData)> ReadGroup(Type type, TextReader text)
    {
        var serializer = JsonSerializer.Create(settings);
        // Makes anything but white space or comments after the closing brace an error.
        serializer.CheckAdditionalContent = true;
        using var reader = new JsonTextReader(text);
        var items = (System.Collections.IDictionary)serializer.Deserialize(reader, typeof(Dictionary<,>).MakeGenericType(typeof(string), type));
        foreach (System.Collections.DictionaryEntry item in items ?? new Dictionary<string, KolData>()) yield return ((string)item.Key, (KolData)item.Value);
    }

    /// <summary>
    /// Stackable items replace one of the same name. A resource whose name is already in the map
    /// throws, so its block can't be read twice into one inventory.
    /// </summary>
    static void Place(KolInventory inventory, Type type, string name, KolData item)
    {
        switch (KolInventory.FamilyOf(type))
        {
            case ItemFamily.Stackable: KolInventory.Of(inventory._customStackableMap, type)[name] = (IKolStackableItem)item; break;
            case ItemFamily.Unstackable: inventory.UnstackablesOf(type).Add(name, (IKolUnstackableItem)item); break;
            case ItemFamily.Resource: inventory._resourceMap.Add(name, (KolResourceItem)item); break;
            default: PlaceConsumable(inventory, name, item); break;
        }
    }

    /// <summary>
    /// "gem_Paid" is read as the class of "gem" and the kind "Paid". The first kind creates the
    /// cash, later ones join it, and KindOf finds the slot by name, so the order in the text is
    /// free. An unknown kind throws.
    /// </summary>
    static void PlaceConsumable(KolInventory inventory, string name, KolData item)
    {
        var (type, kind) = KolItemNames.Read(name);
        if (!typeof(KolCash).IsAssignableFrom(type))
        {
            inventory._consumableMap[type] = (IKolConsumableItem)item;
            return;
        }
        if (!inventory._cashMap.TryGetValue(type, out var cash)) cash = inventory._cashMap[type] = (KolCash)KolDataFactory.DefaultFactory.Create(type);
        cash.CashValues ??= new KolConsumableItem<long>[KolCash.GetCashTypeCount(type)];
        cash.CashValues[KolItemNames.KindOf(type, kind)] = (KolConsumableItem<long>)item;
    }

    /// <summary>
    /// The copy is a KolData array, the type that KolArrayJsonConverter accepts; nulls and items
    /// that are no KolData drop out. A null array becomes the text "null", which
    /// DeserializeItemArray turns into null again.
    /// </summary>
    public static string SerializeItemArray(KolItem[] items) => JsonConvert.SerializeObject(items?.OfType<KolData>().ToArray(), itemSettings);

    public static KolItem[] DeserializeItemArray(string text) => JsonConvert.DeserializeObject<KolData[]>(text, itemSettings)?.Cast<KolItem>().ToArray();

    /// <summary>The block that items of the class stand in.</summary>
    public static string KeyTypeToString(Type type) => KolInventory.FamilyOf(type) switch
    {
        ItemFamily.Resource => KolItemKeyType.resource.GetKey(),
        ItemFamily.Stackable or ItemFamily.Unstackable => KolItemTypeHelper.NeededNameOf(type),
        ItemFamily.Consumable => KolItemKeyType.consumable.GetKey(),
        _ => throw new InvalidOperationException($"Invalid type {type.Name}"),
    };
}
