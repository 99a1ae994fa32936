/*
 * Holds the inventory side of the subscription tree: categories for blocks of items, items below
 * them, fields below those. Items and fields are told of a change at once through Invoke(object).
 * Categories are first marked with SetListDirt or SetDataDirt, and a later Invoke(data) tells
 * their subscribers once and clears the marks. InvokeAllEvent ignores the marks and tells how the
 * current data stands; there an item also hands its fields their values, since a field node can't
 * find its own.
 */
using System.Reflection;
using Newtonsoft.Json.Linq;

namespace qo;

public partial class KolGameRuleEventSystem
{
    /// <summary>All items of a block. Each class that somebody listens to has a node; those of one block share what is below them.</summary>
    public abstract class GameRuleDataChangeEvent_Catergory : GameRuleDataChangeEventRoot
    {
        /// <summary>
        /// Is set only together with _dataDirty, which is why Invoke needs to test only the other
        /// flag.
        /// </summary>
        internal bool _listDirty;
        internal bool _dataDirty;

        /// <summary>
        /// One list object shared by the nodes of a block, this one included. Only the block's
        /// first node stands in the root's dictionary; the others are reached through this list.
        /// </summary>
        internal List<GameRuleDataChangeEvent_Catergory> SameBlock { get; init; } = [];

        public abstract int Count_ListChanged { get; }
        public abstract int Count_DataChanged { get; }
        public override int Count => Count_ListChanged + Count_DataChanged;
        public override bool Check => Count > 0;

        /// <summary>Tells what is marked.</summary>
        public abstract void Invoke(KolUserGameData data);
        internal abstract void InvokeAll(KolUserGameData data);

        /// <summary>Items came or went.</summary>
        public void SetListDirt() => _listDirty = _dataDirty = true;

        public void SetDataDirt() => _dataDirty = true;

        /// <summary>
        /// The root reaches only the first node of a block, so that one speaks for the others too.
        /// The items below are shared, and the base call tells them once. The copy lets a callback
        /// add a node to the block while the loop runs.
        /// </summary>
        public override void InvokeAllEvent()
        {
            foreach (var node in SameBlock.ToArray()) node.InvokeAll(CurrentData);
            base.InvokeAllEvent();
        }
    }

    public class GameRuleDataChangeEvent_Catergory<T> : GameRuleDataChangeEvent_Catergory where T : class, KolItem
    {
        public Subscribers<List<T>> OnEvent_ListChanged { get; } = new();
        public Subscribers<List<T>> OnEvent_DataChanged { get; } = new();

        public override int Count_ListChanged => OnEvent_ListChanged.Count;
        public override int Count_DataChanged => OnEvent_DataChanged.Count;

        /// <summary>
        /// Gives null, not an empty subscription, for a method that ListOf doesn't know.
        /// </summary>
        public ISubscription Subscribe(Action<List<T>> callback, KolDataNotificationMethod method) => ListOf(method)?.Subscribe(callback);

        /// <summary>
        /// Neither looks at the marks nor clears them.
        /// </summary>
        public void Invoke(List<T> items, KolDataNotificationMethod method) => ListOf(method)?.Invoke(items);

        public override void Invoke(KolUserGameData data)
        {
            if (!_dataDirty) return;
            var listChanged = _listDirty;
            // Cleared before the callbacks run: a mark set by one of them stays for the next call,
            // and one that throws leaves no old mark behind.
            _listDirty = _dataDirty = false;
            var items = ItemsOf(data);
            OnEvent_DataChanged.Invoke(items);
            // After SetDataDirt only the data subscribers are called, after SetListDirt both
            // kinds, with the same list.
            if (listChanged) OnEvent_ListChanged.Invoke(items);
        }

        internal override void InvokeAll(KolUserGameData data)
        {
            if (!Check) return;
            var items = ItemsOf(data);
            OnEvent_DataChanged.Invoke(items);
            OnEvent_ListChanged.Invoke(items);
        }

        internal Subscribers<List<T>> ListOf(KolDataNotificationMethod method) => method switch
        {
            KolDataNotificationMethod.WhenListChanged => OnEvent_ListChanged,
            KolDataNotificationMethod.WhenDataChanged => OnEvent_DataChanged,
            _ => null,
        };

        /// <summary>
        /// Each call builds a new list, but the subscribers told in that call share it: whoever
        /// changes it changes what the next one sees.
        /// </summary>
        static List<T> ItemsOf(KolUserGameData data) =>
            typeof(T) == typeof(KolResourceItem) ? [.. data.Inventory._resourceMap.Values.Cast<T>()] : [.. data.Inventory.GetList<T>()];
    }

    public abstract class GameRuleDataChangeEvent_Item : GameRuleDataChangeEventRoot
    {
        /// <summary>Somebody listens to the item or to one of its fields.</summary>
        public bool CheckItemAndField => Check || DataChangeEvent.Values.Any(node => node.Check);

        public abstract void Invoke(object item);
    }

    public class GameRuleDataChangeEvent_Item<T> : GameRuleDataChangeEvent_Item where T : class, KolItem
    {
        /// <summary>What the members are stored as, and their types. Null until somebody listens to one.</summary>
        public Dictionary<string, string> FieldMap { get; private set; }
        /// <summary>
        /// Has the same keys as FieldMap, the members' own names, whereas DataChangeEvent goes by
        /// the stored names.
        /// </summary>
        public Dictionary<string, Type> TypeMap { get; private set; }

        /// <summary>Null for classes of which a player has one item.</summary>
        public string id { get; init; }
        public Subscribers<T> OnEvent { get; } = new();

        public override int Count => OnEvent.Count;
        public override bool Check => Count > 0;

        public ISubscription Subscribe(Action<T> callback) => OnEvent.Subscribe(callback);

        public void Invoke(T item) => OnEvent.Invoke(item);

        /// <summary>
        /// Null passes the cast and reaches the callbacks, which is how they hear that the item is
        /// gone. An item of another class throws.
        /// </summary>
        public override void Invoke(object item)
        {
            if (Check) OnEvent.Invoke((T)item);
        }

        /// <summary>
        /// Doesn't call the base method, because the children are fields and their InvokeAllEvent
        /// throws.
        /// </summary>
        public override void InvokeAllEvent()
        {
            var item = CurrentData.Inventory.GetHeld(typeof(T), id);
            Invoke((object)item);
            // Without an item there are no values to read: its own subscribers have just heard
            // null, those of its fields hear nothing.
            if (item is null) return;
            foreach (var property in item.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
                if (KolTypeCache.GetFieldAttr(property) is { } field && DataChangeEvent.GetValueOrDefault(field.Name) is GameRuleDataChangeEvent_Field node)
                    node.Invoke(property.GetValue(item));
        }

        public void FieldPropertyInit()
        {
            if (FieldMap is null) (FieldMap, TypeMap) = FieldsOf(typeof(T));
        }

        /// <summary>
        /// Takes the member's own name but files the node under the stored one, the name ItemDiff
        /// looks for. If a member Level were stored as "lv", callers would pass "Level" and the
        /// node would stand under "lv". F must be exactly the member's type, and a name that isn't
        /// in TypeMap throws.
        /// </summary>
        internal GameRuleDataChangeEvent_Field<F> Field<F>(string fieldName)
        {
            FieldPropertyInit();
            CheckType<F>(fieldName, TypeMap[fieldName]);
            var key = FieldMap[fieldName];
            return DataChangeEvent.TryGetValue(key, out var node) ? Same<GameRuleDataChangeEvent_Field<F>>(node, key) : Put(key, new GameRuleDataChangeEvent_Field<F> { Layer = EventLayer.Field });
        }
    }

    public abstract class GameRuleDataChangeEvent_Field : GameRuleDataChangeEvent
    {
        public abstract void Invoke(object value);

        /// <summary>The item does it.</summary>
        public override void InvokeAllEvent() => throw new NotImplementedException("Fields hear through their item.");
    }

    public class GameRuleDataChangeEvent_Field<T> : GameRuleDataChangeEvent_Field
    {
        public Subscribers<T> OnEvent { get; } = new();

        public override int Count => OnEvent.Count;
        public override bool Check => Count > 0;

        public ISubscription Subscribe(Action<T> callback) => OnEvent.Subscribe(callback);

        public void Invoke(T value) => OnEvent.Invoke(value);

        /// <summary>
        /// A value that isn't a T but a JSON token is converted first. Null fits neither case, so
        /// nobody is called.
        /// </summary>
        public override void Invoke(object value)
        {
            if (!Check) return;
            if (value is T typed) OnEvent.Invoke(typed);
            else if (value is JToken token) OnEvent.Invoke(token.ToObject<T>());
        }
    }
}
