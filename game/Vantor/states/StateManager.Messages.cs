namespace Vantor;

// Without a manager messages reach nobody; sending makes none.
public abstract partial class StateManager<TManager, TMain, TSub>
{
    public static void Send(string msg) => Deliver(msg, null);

    public static void Send<T1>(string msg, T1 t1) => Deliver(msg, t1 is null ? null : t1 as IEventParam ?? EventParam.Create(t1));

    public static void Send<T1, T2>(string msg, T1 t1, T2 t2) => Deliver(msg, EventParam.Create(t1, t2));

    public static void Send<T1, T2, T3>(string msg, T1 t1, T2 t2, T3 t3) => Deliver(msg, EventParam.Create(t1, t2, t3));

    /// <summary>Hands the message round; with isAutoRemove it then goes back to its pool.</summary>
    public void OnEvent(EventMessage msg, bool isAutoRemove)
    {
        if (msg == null) return;
        if (MainFSM != null) Tell(msg);
        if (isAutoRemove) msg.Remove();
    }

    /// <summary>Who hears it, and in which order.</summary>
    protected abstract void Tell(EventMessage msg);

    /// <summary>For messages that are answered: the sender reads OutParams, then calls Remove.</summary>
    protected static EventMessage Ask(string msg, IEventParam ps)
    {
        if (!IsValid()) return null;
        var message = EventMessageManager.CreateMessage(msg, ps);
        Instance.OnEvent(message, false);
        return message;
    }

    static void Deliver(string msg, IEventParam ps)
    {
        if (IsValid()) Instance.OnEvent(EventMessageManager.CreateMessage(msg, ps), true);
    }
}
