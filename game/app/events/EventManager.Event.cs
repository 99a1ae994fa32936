public static partial class EventManager
{
    /// <summary>One channel of the bus. Its listeners hear a message in the order in which they joined.</summary>
    public class Event
    {
        readonly string name;
        readonly List<IEventListener> m_Events = [];

        public Event(string name)
        {
            this.name = name;
            s_EventManagers.Add(this);
        }

        public IReadOnlyList<IEventListener> Events => m_Events;

        /// <summary>Who joins twice hears everything twice.</summary>
        public void Add(IEventListener eventListener) => m_Events.Add(eventListener);

        /// <summary>Takes back one Add.</summary>
        public void Remove(IEventListener eventListener) => m_Events.Remove(eventListener);

        public void Clear() => m_Events.Clear();

        public void Send(string msg) => OnEvent(EventMessageManager.CreateMessage(msg, null));

        /// <summary>A value that is an <see cref="IEventParam"/> already travels as it is, and null as no values at all.</summary>
        public void Send<T1>(string msg, T1 t1) =>
            OnEvent(EventMessageManager.CreateMessage(msg, t1 is null ? null : t1 as IEventParam ?? EventParam.Create(t1)));

        public void Send<T1, T2>(string msg, T1 t1, T2 t2) =>
            OnEvent(EventMessageManager.CreateMessage(msg, EventParam.Create(t1, t2)));

        public void Send<T1, T2, T3>(string msg, T1 t1, T2 t2, T3 t3) =>
            OnEvent(EventMessageManager.CreateMessage(msg, EventParam.Create(t1, t2, t3)));

        public void Send<T1, T2, T3, T4>(string msg, T1 t1, T2 t2, T3 t3, T4 t4) =>
            OnEvent(EventMessageManager.CreateMessage(msg, EventParam.Create(t1, t2, t3, t4)));

        /// <summary>Whoever joins or leaves during a delivery does so for the next one.</summary>
        public void OnEvent(EventMessage msg)
        {
            // A list of its own: a listener may send on this channel again.
            using var lease = Buffers<IEventListener>.Rent(out var listeners);
            listeners.AddRange(m_Events);
            foreach (var listener in listeners) listener?.OnEvent(msg);
        }

        public override string ToString() => name;
    }
}
