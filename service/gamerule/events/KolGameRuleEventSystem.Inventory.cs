/*
 * Turns the ways of naming an item or a field into a node of the event system, and adds a callback
 * to that node or takes it away. Category finds the node of a class, Item that of an item by class
 * and id, and Field goes on from an item to one of its fields. Subscribing passes through
 * Subscribed, adding calls Add directly, removing passes through Removed, and GetInventoryEvent
 * hands out the node itself. Only address and callback tie a removal to its addition, so both need
 * the same type arguments, method, id and field name.
 */
namespace qo;

/// <summary>Listening to items: subscribing ends with what it answers, adding with removing the same callback.</summary>
public partial class KolGameRuleEventSystem
{
    // All items of a class.
    public static ISubscription SubscribeInventory<T>(Action<List<T>> callback, KolDataNotificationMethod method) where T : class, KolItem => Subscribed(Category<T>().ListOf(method), callback);
    /// <summary>
    /// Joins the list that the overload with the items uses for the same method; for listeners that
    /// need no more than the signal.
    /// </summary>
    public static ISubscription SubscribeInventory<T>(Action callback, KolDataNotificationMethod method) where T : class, KolItem => Subscribed(Category<T>().ListOf(method), callback);
    /// <summary>
    /// When ListOf answers null for the method, nothing is added and no exception tells the caller.
    /// </summary>
    public static void AddInventoryEvent<T>(Action<List<T>> callback, KolDataNotificationMethod method) where T : class, KolItem => Category<T>().ListOf(method)?.Add(callback);
    public static void AddInventoryEvent<T>(Action callback, KolDataNotificationMethod method) where T : class, KolItem => Category<T>().ListOf(method)?.Add(callback);
    /// <summary>
    /// Looks with FindCategory, which may answer null where nobody listened; Removed then gets null
    /// for the list. A callback added with WhenDataChanged has to be removed with WhenDataChanged.
    /// </summary>
    public static bool RemoveInventoryEvent<T>(Action<List<T>> callback, KolDataNotificationMethod method) where T : class, KolItem => Removed(FindCategory<T>()?.ListOf(method), callback);
    public static bool RemoveInventoryEvent<T>(Action callback, KolDataNotificationMethod method) where T : class, KolItem => Removed(FindCategory<T>()?.ListOf(method), callback);
    /// <summary>
    /// The node is an out parameter because overloads can't differ by return type alone. Callers
    /// have to write its type: with "out var" the compiler couldn't choose between this and the
    /// overload for the one item.
    /// </summary>
    public static void GetInventoryEvent<T>(out GameRuleDataChangeEvent_Catergory<T> node) where T : class, KolItem => node = Category<T>();

    // The one item of a class of cash or consumables.
    public static ISubscription SubscribeInventory<T>(Action<T> callback) where T : class, KolItem => Subscribed(Item<T>(null).OnEvent, callback);
    public static ISubscription SubscribeInventory<T>(Action callback) where T : class, KolItem => Subscribed(Item<T>(null).OnEvent, callback);
    /// <summary>
    /// Leaving out the method changes the meaning: with one the callback hears of the whole class,
    /// without one it goes to the item found under a null id.
    /// </summary>
    public static void AddInventoryEvent<T>(Action<T> callback) where T : class, KolItem => Item<T>(null).OnEvent.Add(callback);
    public static void AddInventoryEvent<T>(Action callback) where T : class, KolItem => Item<T>(null).OnEvent.Add(callback);
    /// <summary>
    /// As with classes, FindItem may answer null, and Removed then gets null for the list.
    /// </summary>
    public static bool RemoveInventoryEvent<T>(Action<T> callback) where T : class, KolItem => Removed(FindItem<T>(null)?.OnEvent, callback);
    public static bool RemoveInventoryEvent<T>(Action callback) where T : class, KolItem => Removed(FindItem<T>(null)?.OnEvent, callback);
    public static void GetInventoryEvent<T>(out GameRuleDataChangeEvent_Item<T> node) where T : class, KolItem => node = Item<T>(null);

    // An item by its id.
    public static ISubscription SubscribeInventory<T>(Action<T> callback, string id) where T : class, KolItem => Subscribed(Item<T>(id).OnEvent, callback);
    /// <summary>
    /// A null id leads to the same node as the overloads without an id. A bare null doesn't compile
    /// here, as it fits both an id and an item; cast it to string.
    /// </summary>
    public static ISubscription SubscribeInventory<T>(Action callback, string id) where T : class, KolItem => Subscribed(Item<T>(id).OnEvent, callback);
    public static void AddInventoryEvent<T>(Action<T> callback, string id) where T : class, KolItem => Item<T>(id).OnEvent.Add(callback);
    public static void AddInventoryEvent<T>(Action callback, string id) where T : class, KolItem => Item<T>(id).OnEvent.Add(callback);
    /// <summary>
    /// Keep the callback in a field or variable for this. A lambda written out a second time is not
    /// sure to equal the first.
    /// </summary>
    public static bool RemoveInventoryEvent<T>(Action<T> callback, string id) where T : class, KolItem => Removed(FindItem<T>(id)?.OnEvent, callback);
    public static bool RemoveInventoryEvent<T>(Action callback, string id) where T : class, KolItem => Removed(FindItem<T>(id)?.OnEvent, callback);
    public static void GetInventoryEvent<T>(string id, out GameRuleDataChangeEvent_Item<T> node) where T : class, KolItem => node = Item<T>(id);

    // An item.
    public static ISubscription SubscribeInventory<T>(Action<T> callback, T item) where T : class, KolItem => Subscribed(Item<T>(IdOf(item)).OnEvent, callback);
    /// <summary>
    /// Only the id of the item goes on to the lookup, so this is the same node as with that id
    /// given as a string, and the listening isn't bound to this very object.
    /// </summary>
    public static ISubscription SubscribeInventory<T>(Action callback, T item) where T : class, KolItem => Subscribed(Item<T>(IdOf(item)).OnEvent, callback);
    public static void AddInventoryEvent<T>(Action<T> callback, T item) where T : class, KolItem => Item<T>(IdOf(item)).OnEvent.Add(callback);
    public static void AddInventoryEvent<T>(Action callback, T item) where T : class, KolItem => Item<T>(IdOf(item)).OnEvent.Add(callback);
    /// <summary>
    /// The item may be another object than the one used for adding, as long as IdOf gives the same
    /// id for both.
    /// </summary>
    public static bool RemoveInventoryEvent<T>(Action<T> callback, T item) where T : class, KolItem => Removed(FindItem<T>(IdOf(item))?.OnEvent, callback);
    public static bool RemoveInventoryEvent<T>(Action callback, T item) where T : class, KolItem => Removed(FindItem<T>(IdOf(item))?.OnEvent, callback);
    /// <summary>
    /// When T is left out, the compiler takes it from the declared type of the variable, not from
    /// the class of the object. A variable of a base class therefore asks for an item of the base
    /// class.
    /// </summary>
    public static void GetInventoryEvent<T>(T item, out GameRuleDataChangeEvent_Item<T> node) where T : class, KolItem => node = Item<T>(IdOf(item));

    // A field of the one item of a class. A value only says which type the field has.
    public static ISubscription SubscribeInventory<T, TKol>(Action<T> callback, string fieldName) where TKol : class, KolItem => Subscribed(Item<TKol>(null).Field<T>(fieldName).OnEvent, callback);
    /// <summary>
    /// For a field of type string, three arguments bind to the overload with id and field name,
    /// because string is more specific than T. Name the last argument "value:" to reach this one.
    /// </summary>
    public static ISubscription SubscribeInventory<T, TKol>(Action<T> callback, string fieldName, T value) where TKol : class, KolItem => Subscribed(Item<TKol>(null).Field<T>(fieldName).OnEvent, callback);
    public static ISubscription SubscribeInventory<T, TKol>(Action callback, string fieldName) where TKol : class, KolItem => Subscribed(Item<TKol>(null).Field<T>(fieldName).OnEvent, callback);
    /// <summary>
    /// The value is never read: 0 and 500 lead to the same node, and passing 500 doesn't mean
    /// waiting until the field reaches 500.
    /// </summary>
    public static ISubscription SubscribeInventory<T, TKol>(Action callback, string fieldName, T value) where TKol : class, KolItem => Subscribed(Item<TKol>(null).Field<T>(fieldName).OnEvent, callback);
    /// <summary>
    /// T is the type of the field and TKol the class of the item, in this order. Both have to be
    /// written out, as TKol appears in no parameter and can't be inferred.
    /// </summary>
    public static void AddInventoryEvent<T, TKol>(Action<T> callback, string fieldName) where TKol : class, KolItem => Item<TKol>(null).Field<T>(fieldName).OnEvent.Add(callback);
    public static void AddInventoryEvent<T, TKol>(Action<T> callback, string fieldName, T value) where TKol : class, KolItem => Item<TKol>(null).Field<T>(fieldName).OnEvent.Add(callback);
    public static void AddInventoryEvent<T, TKol>(Action callback, string fieldName) where TKol : class, KolItem => Item<TKol>(null).Field<T>(fieldName).OnEvent.Add(callback);
    public static void AddInventoryEvent<T, TKol>(Action callback, string fieldName, T value) where TKol : class, KolItem => Item<TKol>(null).Field<T>(fieldName).OnEvent.Add(callback);
    /// <summary>
    /// Reaches its node through Item and Field, just as adding does, and not through FindItem. T
    /// belongs to the type of the node, so name the same field type as when adding.
    /// </summary>
    public static bool RemoveInventoryEvent<T, TKol>(Action<T> callback, string fieldName) where TKol : class, KolItem => Removed(Item<TKol>(null).Field<T>(fieldName).OnEvent, callback);
    public static bool RemoveInventoryEvent<T, TKol>(Action<T> callback, string fieldName, T value) where TKol : class, KolItem => Removed(Item<TKol>(null).Field<T>(fieldName).OnEvent, callback);
    public static bool RemoveInventoryEvent<T, TKol>(Action callback, string fieldName) where TKol : class, KolItem => Removed(Item<TKol>(null).Field<T>(fieldName).OnEvent, callback);
    public static bool RemoveInventoryEvent<T, TKol>(Action callback, string fieldName, T value) where TKol : class, KolItem => Removed(Item<TKol>(null).Field<T>(fieldName).OnEvent, callback);
    public static void GetInventoryEvent<T, TKol>(string fieldName, out GameRuleDataChangeEvent_Field<T> node) where TKol : class, KolItem => node = Item<TKol>(null).Field<T>(fieldName);

    // A field of an item by its id.
    public static ISubscription SubscribeInventory<T, TKol>(Action<T> callback, string id, string fieldName) where TKol : class, KolItem => Subscribed(Item<TKol>(id).Field<T>(fieldName).OnEvent, callback);
    /// <summary>
    /// Id and field name are both strings, so the compiler doesn't notice when they are swapped.
    /// The id comes first.
    /// </summary>
    public static ISubscription SubscribeInventory<T, TKol>(Action<T> callback, string id, string fieldName, T value) where TKol : class, KolItem => Subscribed(Item<TKol>(id).Field<T>(fieldName).OnEvent, callback);
    public static ISubscription SubscribeInventory<T, TKol>(Action callback, string id, string fieldName) where TKol : class, KolItem => Subscribed(Item<TKol>(id).Field<T>(fieldName).OnEvent, callback);
    public static ISubscription SubscribeInventory<T, TKol>(Action callback, string id, string fieldName, T value) where TKol : class, KolItem => Subscribed(Item<TKol>(id).Field<T>(fieldName).OnEvent, callback);
    public static void AddInventoryEvent<T, TKol>(Action<T> callback, string id, string fieldName) where TKol : class, KolItem => Item<TKol>(id).Field<T>(fieldName).OnEvent.Add(callback);
    public static void AddInventoryEvent<T, TKol>(Action callback, string id, string fieldName) where TKol : class, KolItem => Item<TKol>(id).Field<T>(fieldName).OnEvent.Add(callback);
    public static bool RemoveInventoryEvent<T, TKol>(Action<T> callback, string id, string fieldName) where TKol : class, KolItem => Removed(Item<TKol>(id).Field<T>(fieldName).OnEvent, callback);
    public static bool RemoveInventoryEvent<T, TKol>(Action<T> callback, string id, string fieldName, T value) where TKol : class, KolItem => Removed(Item<TKol>(id).Field<T>(fieldName).OnEvent, callback);
    public static bool RemoveInventoryEvent<T, TKol>(Action callback, string id, string fieldName) where TKol : class, KolItem => Removed(Item<TKol>(id).Field<T>(fieldName).OnEvent, callback);
    public static bool RemoveInventoryEvent<T, TKol>(Action callback, string id, string fieldName, T value) where TKol : class, KolItem => Removed(Item<TKol>(id).Field<T>(fieldName).OnEvent, callback);
    public static void GetInventoryEvent<T, TKol>(string id, string fieldName, out GameRuleDataChangeEvent_Field<T> node) where TKol : class, KolItem => node = Item<TKol>(id).Field<T>(fieldName);

    // A field of an item.
    public static ISubscription SubscribeInventory<T, TKol>(Action<T> callback, TKol item, string fieldName) where TKol : class, KolItem => Subscribed(Item<TKol>(IdOf(item)).Field<T>(fieldName).OnEvent, callback);
    /// <summary>
    /// Here the type arguments can be left out: TKol follows from the item, and T from the callback
    /// or the value.
    /// </summary>
    public static ISubscription SubscribeInventory<T, TKol>(Action<T> callback, TKol item, string fieldName, T value) where TKol : class, KolItem => Subscribed(Item<TKol>(IdOf(item)).Field<T>(fieldName).OnEvent, callback);
    public static ISubscription SubscribeInventory<T, TKol>(Action callback, TKol item, string fieldName) where TKol : class, KolItem => Subscribed(Item<TKol>(IdOf(item)).Field<T>(fieldName).OnEvent, callback);
    /// <summary>
    /// With a callback that takes nothing, the value is what lets T be inferred. A 0 makes it int,
    /// so a field of type long needs 0L. Without a value both type arguments have to be written
    /// out.
    /// </summary>
    public static ISubscription SubscribeInventory<T, TKol>(Action callback, TKol item, string fieldName, T value) where TKol : class, KolItem => Subscribed(Item<TKol>(IdOf(item)).Field<T>(fieldName).OnEvent, callback);
    /// <summary>
    /// To remove the callback, call RemoveInventoryEvent with the item's id and the same field
    /// name; that leads to the same node.
    /// </summary>
    public static void AddInventoryEvent<T, TKol>(Action<T> callback, TKol item, string fieldName) where TKol : class, KolItem => Item<TKol>(IdOf(item)).Field<T>(fieldName).OnEvent.Add(callback);
    public static void GetInventoryEvent<T, TKol>(TKol item, string fieldName, out GameRuleDataChangeEvent_Field<T> node) where TKol : class, KolItem => node = Item<TKol>(IdOf(item)).Field<T>(fieldName);
    /// <summary>
    /// As the value settles T and the item settles TKol, the node can be taken with "out var" here.
    /// </summary>
    public static void GetInventoryEvent<T, TKol>(TKol item, string fieldName, T value, out GameRuleDataChangeEvent_Field<T> node) where TKol : class, KolItem => node = Item<TKol>(IdOf(item)).Field<T>(fieldName);
}
