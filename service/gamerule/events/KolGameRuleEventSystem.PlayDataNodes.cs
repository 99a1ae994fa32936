namespace qo;

public partial class KolGameRuleEventSystem
{
    /// <summary>A group of play data or one of its fields.</summary>
    public abstract class GameRuleDataChangeEvent_PlayData : GameRuleDataChangeEventRoot
    {
        /// <summary>The way from the root.</summary>
        public string[] Paths { get; init; }
        /// <summary>It changed in the present pass.</summary>
        public bool Dirt { get; internal set; }

        /// <summary>What changed within a group changed the group.</summary>
        public void SetDirt()
        {
            if (Dirt) return;
            Dirt = true;
            Instance.PlayDataEventHashSet.Add(this);
            (RootEvent as GameRuleDataChangeEvent_PlayData)?.SetDirt();
        }

        /// <summary>Tells of a change.</summary>
        public void Invoke(KolUserGameData data)
        {
            if (!Dirt) throw new NotSupportedException("It didn't change.");
            Tell(data);
        }

        internal abstract void Tell(KolUserGameData data);

        public override void InvokeAllEvent()
        {
            Tell(CurrentData);
            base.InvokeAllEvent();
        }
    }

    public class GameRuleDataChangeEvent_PlayData<T> : GameRuleDataChangeEvent_PlayData
    {
        /// <summary>What the members are stored as, and their types. Null until somebody listens to one.</summary>
        public Dictionary<string, string> FieldMap { get; private set; }
        public Dictionary<string, Type> TypeMap { get; private set; }

        public Subscribers<T> OnEvent { get; } = new();

        public override int Count => OnEvent.Count;
        public override bool Check => Count > 0;

        public ISubscription Subscribe(Action<T> callback) => OnEvent.Subscribe(callback);

        public void Invoke(T value) => OnEvent.Invoke(value);

        internal override void Tell(KolUserGameData data)
        {
            if (Check) OnEvent.Invoke(ValueAt(data, Paths) is T value ? value : default);
        }

        public void FieldPropertyInit()
        {
            if (FieldMap is null) (FieldMap, TypeMap) = FieldsOf(typeof(T));
        }

        internal GameRuleDataChangeEvent_PlayData<F> Field<F>(string fieldName)
        {
            FieldPropertyInit();
            CheckType<F>(fieldName, TypeMap[fieldName]);
            var key = FieldMap[fieldName];
            return DataChangeEvent.TryGetValue(key, out var node) ? Same<GameRuleDataChangeEvent_PlayData<F>>(node, key)
                : Put(key, new GameRuleDataChangeEvent_PlayData<F> { Layer = EventLayer.Field, Paths = [.. Paths, key] });
        }
    }

    /// <summary>Null when the path leads nowhere.</summary>
    static object ValueAt(KolUserGameData data, string[] path)
    {
        object value = data;
        foreach (var step in path) value = (value as KolPlayData)?._ChildrenCache?.GetValueOrDefault(step);
        return value;
    }
}
