namespace Vantor;

public partial class GameStateManager
{
    /// <summary>Tells the main state and all sub-states; nobody, when there is no manager.</summary>
    public static void Send(string msg) => Deliver(msg, null);

    public static void Send<T1>(string msg, T1 t1) => Deliver(msg, t1 is null ? null : t1 as IEventParam ?? EventParam.Create(t1));

    public static void Send<T1, T2>(string msg, T1 t1, T2 t2) => Deliver(msg, EventParam.Create(t1, t2));

    public static void Send<T1, T2, T3>(string msg, T1 t1, T2 t2, T3 t3) => Deliver(msg, EventParam.Create(t1, t2, t3));

    /// <summary>For messages that are answered: read OutParams, then call Remove.</summary>
    public static EventMessage SendEventMessageDontRemove(string msg, IEventParam ps)
    {
        if (!IsValid()) return null;
        var message = EventMessageManager.CreateMessage(msg, ps);
        Instance.OnEvent(message, false);
        return message;
    }

    public void OnEvent(EventMessage msg, bool isAutoRemove)
    {
        if (msg == null) return;
        GetCurrentState()?.OnEvent(msg);
        // The list can grow while the message goes round; those new ones hear it too.
        for (var i = 0; i < SubFSM?.CurrentStates.Count; i++)
            (SubFSM.CurrentStates[i] as BaseGameSubState)?.OnEvent(msg);
        if (isAutoRemove) msg.Remove();
    }

    static void Deliver(string msg, IEventParam ps)
    {
        if (IsValid()) Instance.OnEvent(EventMessageManager.CreateMessage(msg, ps), true);
    }
}
