/*
 * Finds the nodes of both trees for the public methods and makes them where they are missing.
 * FindCategory, FindItem and FindGroup only look and may give null; Category, Item and Group put a
 * node in place. The Subscribed and Removed helpers then work on the node's list of subscribers.
 * Everything goes through Instance, so OnInit has to come first.
 */
namespace qo;

public partial class KolGameRuleEventSystem
{
    /// <summary>
    /// Gives the block's first node, whichever class that one was made for, or null.
    /// </summary>
    static GameRuleDataChangeEvent_Catergory CategoryAt(Type itemClass) => Instance.InventoryRoot.DataChangeEvent.GetValueOrDefault(Util.GetCategory(itemClass)) as GameRuleDataChangeEvent_Catergory;

    static GameRuleDataChangeEvent_Catergory<T> FindCategory<T>() where T : class, KolItem => CategoryAt(typeof(T))?.SameBlock.OfType<GameRuleDataChangeEvent_Catergory<T>>().FirstOrDefault();

    static GameRuleDataChangeEvent_Catergory<T> Category<T>() where T : class, KolItem
    {
        if (FindCategory<T>() is { } known) return known;
        var first = CategoryAt(typeof(T));
        // If class A of a block comes first and class B second, B joins A's list and takes over
        // A's dictionary of items. An item node is then found through either, while the root still
        // holds only A.
        var node = new GameRuleDataChangeEvent_Catergory<T> { Layer = EventLayer.Category, SameBlock = first?.SameBlock ?? [] };
        node.SameBlock.Add(node);
        if (first is null) return Instance.InventoryRoot.Put(Util.GetCategory(typeof(T)), node);
        (node.RootEvent, node.DataChangeEvent) = (first.RootEvent, first.DataChangeEvent);
        return node;
    }

    /// <summary>
    /// Has to agree with the key that InventoryDataDiff forms, or changes would miss the node.
    /// </summary>
    static string KeyOf<T>(string id) => string.IsNullOrEmpty(id) ? KolItemTypeHelper.NameOf(typeof(T)) : id;

    static string IdOf(KolItem item) => (item as IIdentifiable)?.Id;

    static GameRuleDataChangeEvent_Item<T> FindItem<T>(string id) where T : class, KolItem =>
        CategoryAt(typeof(T))?.DataChangeEvent.GetValueOrDefault(KeyOf<T>(id)) as GameRuleDataChangeEvent_Item<T>;

    static GameRuleDataChangeEvent_Item<T> Item<T>(string id) where T : class, KolItem
    {
        var key = KeyOf<T>(id);
        // Any node of the block will do, as they share their items; one for T is made only when
        // the block has none.
        var category = CategoryAt(typeof(T)) ?? Category<T>();
        return category.DataChangeEvent.TryGetValue(key, out var node) ? Same<GameRuleDataChangeEvent_Item<T>>(node, key)
            : category.Put(key, new GameRuleDataChangeEvent_Item<T> { Layer = EventLayer.Item, id = KolInventory.FamilyOf(typeof(T)) is ItemFamily.Cash or ItemFamily.Consumable ? null : key });
    }

    static string[] GroupSteps(string path) => Steps(path) is { Length: > 0 } steps ? steps : throw new NotSupportedException("The whole of the data can't be listened to: name a group.");

    /// <summary>
    /// Gives null also when the node there has another type than T.
    /// </summary>
    static GameRuleDataChangeEvent_PlayData<T> FindGroup<T>(string path) => Instance.NodeAt(GroupSteps(path)) as GameRuleDataChangeEvent_PlayData<T>;

    /// <summary>
    /// Listening to "a.b" first makes a plain step for "a". If "a" itself is asked for later, a
    /// group takes its place and "b" is put below it. Put also points b's RootEvent to the new
    /// group, which SetDirt needs to climb from "b" to "a".
    /// </summary>
    static GameRuleDataChangeEvent_PlayData<T> Group<T>(string path)
    {
        var steps = GroupSteps(path);
        GameRuleDataChangeEventRoot node = Instance.PlayDataRoot;
        foreach (var step in steps[..^1])
            node = node.DataChangeEvent.GetValueOrDefault(step) as GameRuleDataChangeEventRoot ?? node.Put(step, new GameRuleDataChangeEventRoot { Layer = EventLayer.PlayData });
        var before = node.DataChangeEvent.GetValueOrDefault(steps[^1]) as GameRuleDataChangeEventRoot;
        if (before is GameRuleDataChangeEvent_PlayData<T> known) return known;
        var group = node.Put(steps[^1], new GameRuleDataChangeEvent_PlayData<T> { Layer = EventLayer.PlayData, Paths = steps });
        // What stood here was only a step on the way to its children.
        foreach (var (key, child) in before?.DataChangeEvent ?? []) group.Put(key, child);
        return group;
    }

    // A way of telling that nobody knows adds nothing.
    static ISubscription Subscribed<T>(Subscribers<T> subscribers, Action<T> callback)
    {
        subscribers?.Add(callback);
        return new Subscription(() => subscribers?.Remove(callback));
    }

    static ISubscription Subscribed<T>(Subscribers<T> subscribers, Action callback)
    {
        subscribers?.Add(callback);
        return new Subscription(() => subscribers?.Remove(callback));
    }

    /// <summary>
    /// True means that there was a list to take the callback from, not that the callback was in it.
    /// </summary>
    static bool Removed<T>(Subscribers<T> subscribers, Delegate callback)
    {
        subscribers?.Remove(callback);
        return subscribers is not null;
    }
}
