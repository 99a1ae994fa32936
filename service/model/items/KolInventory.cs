using DynamicProxyImplementation;

namespace KOL.Base;

/// <summary>A player's items. Whoever looks one up, adds or removes one is noted.</summary>
public partial class KolInventory : KolData
{
    static readonly Lazy<Type[]> itemTypes = new(() => [.. KolItemTypeHelper.Named.Where(type =>
        type is { IsAbstract: false, IsGenericType: false } && FamilyOf(type) == ItemFamily.Consumable)]);

    internal readonly Dictionary<Type, KolCash> _cashMap = [];
    internal readonly Dictionary<Type, IKolConsumableItem> _consumableMap = [];
    internal readonly Dictionary<string, KolResourceItem> _resourceMap = [];
    internal readonly Dictionary<Type, Dictionary<string, IKolStackableItem>> _customStackableMap = [];
    readonly Dictionary<Type, Dictionary<string, IKolUnstackableItem>> _customUnstackableMap = [];
    /// <summary>What reads the classes that nobody has asked for yet: a player may have thousands of items there.</summary>
    readonly Dictionary<Type, Action> unread = [];

    /// <summary>Stands for resources that the player hasn't.</summary>
    KolResourceItem emptyResourceItem;

    public KolUserGameData _RootUserGameData { get; set; }

    internal KolInventoryAccessMonitor Monitor => _RootUserGameData?.KolDataAccessMonitor?.Inven;

    public KolInventory() { }

    public KolInventory(KolUserGameData userGameData) => _RootUserGameData = userGameData;

    public void SetAccessMonitor(KolUserGameData userGameData) => _RootUserGameData = userGameData;

    public Dictionary<KolItemAccessLogKey, KolDataAccessType> DebugAccessKeys() => Monitor?.InvenAccess;

    /// <summary>Makes one of each consumable and of each kind of cash.</summary>
    public void Initialize(IDynamicProxyFactory factory)
    {
        _consumableMap.Clear();
        _cashMap.Clear();
        Complete(factory);
    }

    /// <summary>Makes what is missing, behind what is there: the hashes of blocks depend on the order.</summary>
    internal void Complete(IDynamicProxyFactory factory)
    {
        foreach (var type in itemTypes.Value)
            if (!_consumableMap.ContainsKey(type)) _consumableMap.Add(type, (IKolConsumableItem)factory.Create(type));
        foreach (var (type, _) in KolCash.GetCashes())
        {
            if (!_cashMap.TryGetValue(type, out var cash)) _cashMap.Add(type, cash = (KolCash)factory.Create(type));
            cash.Fill(() => factory.Create<KolConsumableItem<long>>());
        }
        emptyResourceItem = (KolResourceItem)factory.Create(ResourceClass);
    }

    /// <summary>Takes the item as one of the class that the caller names. Where nobody could make one of that class when it is read again, it is one of its own. Cash and consumables are there already and not added.</summary>
    /// <returns>False when there is an item of the id that can't take another in.</returns>
    public bool Add<T>(T item) where T : KolItem => Add(typeof(T).IsAbstract ? item.GetType() : typeof(T), item);

    internal bool Add(Type type, KolItem item) => FamilyOf(type) switch
    {
        ItemFamily.Stackable => AddStackable(type, (IKolStackableItem)item),
        ItemFamily.Unstackable => AddUnstackable(type, (KolUnstackableItem)item),
        ItemFamily.Resource => AddResource(type, (KolResourceItem)item),
        _ => true,
    };

    bool AddStackable(Type type, IKolStackableItem item)
    {
        var items = Of(_customStackableMap, type);
        var isNew = items.TryAdd(item.Id, item);
        if (!isNew) items[item.Id].HandleDuplication(item);
        return Note(type, item.Id, isNew ? KolDataAccessType.Create : KolDataAccessType.Update);
    }

    bool AddUnstackable(Type type, KolUnstackableItem item) => UnstackablesOf(type).TryAdd(item.Id, item) && Note(type, item.Id, KolDataAccessType.Create);

    bool AddResource(Type type, KolResourceItem item)
    {
        var isNew = _resourceMap.TryAdd(item.Id, item);
        if (!isNew) _resourceMap[item.Id].Receive(item.GetQuantity());
        return Note(type, item.Id, isNew ? KolDataAccessType.Create : KolDataAccessType.Update);
    }

    public T Get<T>() => (T)(object)Get(typeof(T));

    /// <summary>The one item of a class of cash or consumables.</summary>
    public KolItem Get(Type type)
    {
        var family = FamilyOf(type);
        if (family is not (ItemFamily.Cash or ItemFamily.Consumable)) throw new InvalidOperationException("Only implementation type of Cash, Currency, Life are allowed.");
        Note(type, "", KolDataAccessType.Read);
        return family == ItemFamily.Cash ? _cashMap[type] : _consumableMap[type];
    }

    public T Get<T>(string id) => (T)(object)Get(typeof(T), id);

    /// <summary>Null when the player hasn't got it; for a resource, one of which there is nothing.</summary>
    public KolItem Get(Type type, string id) => FamilyOf(type) == ItemFamily.Resource ? GetResourceItem(id) : Find(type, id);

    public KolResourceItem GetResourceItem(string id) => (KolResourceItem)Find(typeof(KolResourceItem), id) ?? (emptyResourceItem ??= (KolResourceItem)Activator.CreateInstance(ResourceClass));

    /// <param name="id">Only asked where items go by ids.</param>
    public KolItem GetAnyItem(Type type, string id) => FamilyOf(type) switch
    {
        ItemFamily.None => null,
        ItemFamily.Cash or ItemFamily.Consumable => Get(type),
        _ => Get(type, id),
    };

    /// <summary>An item of any class. Null when the player hasn't got it, also for resources.</summary>
    internal KolItem GetHeld(Type type, string id) => FamilyOf(type) is ItemFamily.Cash or ItemFamily.Consumable ? Get(type) : Find(type, id);

    /// <summary>The classes by which items with ids are held.</summary>
    IEnumerable<Type> HeldClasses => [.. _customStackableMap.Keys, .. _customUnstackableMap.Keys, typeof(KolResourceItem)];

    /// <summary>What progress refers to, perhaps by a class or interface that the item's own derives from.</summary>
    internal KolItem GetReferred(Type type, string id) => Find(type, id) ?? HeldClasses.Where(type.IsAssignableFrom).Select(held => Find(held, id)).FirstOrDefault(item => item is not null);

    /// <summary>The class by which the item is held, perhaps one that its own derives from. Null when the player hasn't got it.</summary>
    internal Type HeldClassOf(object item, string id) =>
        Peek(item.GetType(), id) is not null ? item.GetType() : HeldClasses.FirstOrDefault(held => held.IsInstanceOfType(item) && Peek(held, id) is not null);

    /// <summary>Notes a look at every item.</summary>
    internal void ReadAll()
    {
        foreach (var type in _cashMap.Keys.Concat(_consumableMap.Keys)) Note(type, "", KolDataAccessType.Read);
        foreach (var id in _resourceMap.Keys) Note(typeof(KolResourceItem), id, KolDataAccessType.Read);
        foreach (var (type, items) in _customStackableMap)
            foreach (var id in items.Keys) Note(type, id, KolDataAccessType.Read);
        foreach (var type in UnstackableClasses)
            foreach (var id in GetUnstackables(type).Keys) Note(type, id, KolDataAccessType.Read);
    }

    KolItem Find(Type type, string id)
    {
        var item = Peek(type, id);
        if (item is not null) Note(item is KolResourceItem ? typeof(KolResourceItem) : type, id, KolDataAccessType.Read);
        return item;
    }

    KolItem Peek(Type type, string id) => id is null ? null : FamilyOf(type) switch
    {
        ItemFamily.Resource => _resourceMap.GetValueOrDefault(id),
        ItemFamily.Stackable => _customStackableMap.GetValueOrDefault(type)?.GetValueOrDefault(id),
        _ => GetUnstackables(type)?.GetValueOrDefault(id),
    };

    public bool Remove<T>(string id) => Remove(typeof(T), id);

    public bool Remove(Type type, string id)
    {
        var removed = FamilyOf(type) switch
        {
            ItemFamily.Stackable => _customStackableMap.GetValueOrDefault(type)?.Remove(id) ?? false,
            ItemFamily.Unstackable => GetUnstackables(type)?.Remove(id) ?? false,
            ItemFamily.Resource => _resourceMap.Remove(id),
            _ => false,
        };
        return removed && Note(type, id, KolDataAccessType.Delete);
    }

    /// <summary>For games that watch single items themselves.</summary>
    public void ReadEvent(Type type, string key) { }

    public void WriteEvent(Type type, string key) { }

    internal IEnumerable<Type> UnstackableClasses => _customUnstackableMap.Keys;

    /// <summary>Null when there are none.</summary>
    internal Dictionary<string, IKolUnstackableItem> GetUnstackables(Type type)
    {
        if (unread.Remove(type, out var read)) read();
        return _customUnstackableMap.GetValueOrDefault(type);
    }

    /// <summary>The same, to put some there.</summary>
    internal Dictionary<string, IKolUnstackableItem> UnstackablesOf(Type type) => GetUnstackables(type) ?? Of(_customUnstackableMap, type);

    /// <summary>The class has its place among the others at once.</summary>
    internal void ReadLater(Type type, Action read)
    {
        UnstackablesOf(type);
        unread.Add(type, read);
    }

    /// <summary>The items of a class. The classes stand in the order of their names: which came first differs between device and server.</summary>
    internal static Dictionary<string, T> Of<T>(Dictionary<Type, Dictionary<string, T>> map, Type type)
    {
        if (map.TryGetValue(type, out var items)) return items;
        map.Add(type, items = []);
        var ordered = map.OrderBy(held => KolItemTypeHelper.NameOf(held.Key), NameOrder.Instance).ToArray();
        map.Clear();
        foreach (var (held, itemsOfIt) in ordered) map.Add(held, itemsOfIt);
        return items;
    }

    bool Note(Type type, string id, KolDataAccessType access)
    {
        Monitor?.AccessItem(type, id, access);
        return true;
    }
}
