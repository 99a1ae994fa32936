/*
 * Passes a message with up to three values on to two managers in a fixed order. The call to
 * GameStateManager returns before UIStateManager is called, so an exception from the first keeps
 * the message from the popups.
 */
using Vantor;

/// <summary>Sends a message to the running game states, then to the open popups.</summary>
public static class EventStateManager
{
    public static void Send(string msg)
    {
        GameStateManager.Send(msg);
        UIStateManager.Send(msg);
    }

    public static void Send<T1>(string msg, T1 t1)
    {
        GameStateManager.Send(msg, t1);
        UIStateManager.Send(msg, t1);
    }

    public static void Send<T1, T2>(string msg, T1 t1, T2 t2)
    {
        GameStateManager.Send(msg, t1, t2);
        UIStateManager.Send(msg, t1, t2);
    }

    public static void Send<T1, T2, T3>(string msg, T1 t1, T2 t2, T3 t3)
    {
        GameStateManager.Send(msg, t1, t2, t3);
        UIStateManager.Send(msg, t1, t2, t3);
    }
}
