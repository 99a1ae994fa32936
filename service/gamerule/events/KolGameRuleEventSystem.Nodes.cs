namespace qo;

public partial class KolGameRuleEventSystem
{
    /// <summary>A place in the tree of what can be subscribed to.</summary>
    public abstract class GameRuleDataChangeEvent
    {
        public EventLayer Layer { get; init; }
        /// <summary>The node above.</summary>
        public GameRuleDataChangeEventRoot RootEvent { get; internal set; }
        public virtual int Count => 0;
        /// <summary>Somebody listens.</summary>
        public abstract bool Check { get; }
        /// <summary>Tells everybody from here on how things are now.</summary>
        public abstract void InvokeAllEvent();
    }

    /// <summary>A node with others below it. As it stands, it is a step of a path that nobody listens to.</summary>
    public class GameRuleDataChangeEventRoot : GameRuleDataChangeEvent
    {
        public Dictionary<string, GameRuleDataChangeEvent> DataChangeEvent { get; internal set; } = [];
        public override bool Check => false;

        public override void InvokeAllEvent()
        {
            foreach (var child in DataChangeEvent.Values.ToArray()) child.InvokeAllEvent();
        }

        internal T Put<T>(string key, T child) where T : GameRuleDataChangeEvent
        {
            child.RootEvent = this;
            DataChangeEvent[key] = child;
            return child;
        }
    }

    public class GameRuleDataChangeEvent_Root : GameRuleDataChangeEventRoot;

    /// <summary>The members of a class that can be subscribed to, by their own names: what they are stored as, and their types.</summary>
    static (Dictionary<string, string>, Dictionary<string, Type>) FieldsOf(Type type)
    {
        Dictionary<string, string> names = [];
        Dictionary<string, Type> types = [];
        foreach (var property in type.GetInterfaces().Prepend(type).SelectMany(declaring => declaring.GetProperties()))
            if (KolTypeCache.GetFieldAttr(property) is { } field && names.TryAdd(property.Name, field.Name)) types.Add(property.Name, property.PropertyType);
        return (names, types);
    }

    static void CheckType<T>(string fieldName, Type type)
    {
        if (type != typeof(T)) throw new ArgumentException($"{fieldName} is of the type {type.Name}, not {typeof(T).Name}.");
    }

    /// <summary>A node that is there has to be of the same kind.</summary>
    static T Same<T>(GameRuleDataChangeEvent node, string key) where T : GameRuleDataChangeEvent =>
        node as T ?? throw new ArgumentException($"\"{key}\" is already listened to as something else: {node.GetType()}.");
}
