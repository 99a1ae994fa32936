/// <summary>Hears the messages of the channels that it has joined.</summary>
public interface IEventListener
{
    void OnEvent(EventMessage msg);
}

/// <summary>
/// The game's message bus. A sender names a message, with or without values, and every listener of the channel has heard it
/// when the call returns. The names are in <see cref="EventName"/>.
/// </summary>
public static partial class EventManager
{
    static readonly List<Event> s_EventManagers = [];

    public static readonly Event Default = new("Default");
    public static readonly Event UI = new("UI");
    public static readonly Event Game = new("Game");
    public static readonly Event System = new("System");
    public static readonly Event LogEvent = new("LogEvent");

    /// <summary>Joins the "Default" channel alone.</summary>
    public static void Add(IEventListener eventListener) => Default.Add(eventListener);

    public static void Remove(IEventListener eventListener) => Default.Remove(eventListener);

    /// <summary>Empties every channel.</summary>
    public static void Clear()
    {
        foreach (var channel in s_EventManagers) channel.Clear();
    }

    /// <summary>Sends to every channel, one after the other.</summary>
    public static void Send(string msg)
    {
        for (var i = 0; i < s_EventManagers.Count; i++) s_EventManagers[i].Send(msg);
    }

    public static void Send<T1>(string msg, T1 t1)
    {
        for (var i = 0; i < s_EventManagers.Count; i++) s_EventManagers[i].Send(msg, t1);
    }

    public static void Send<T1, T2>(string msg, T1 t1, T2 t2)
    {
        for (var i = 0; i < s_EventManagers.Count; i++) s_EventManagers[i].Send(msg, t1, t2);
    }

    public static void Send<T1, T2, T3>(string msg, T1 t1, T2 t2, T3 t3)
    {
        for (var i = 0; i < s_EventManagers.Count; i++) s_EventManagers[i].Send(msg, t1, t2, t3);
    }

    public static void Send<T1, T2, T3, T4>(string msg, T1 t1, T2 t2, T3 t3, T4 t4)
    {
        for (var i = 0; i < s_EventManagers.Count; i++) s_EventManagers[i].Send(msg, t1, t2, t3, t4);
    }
}
