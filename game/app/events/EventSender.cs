/// <summary>Sends messages on the event bus; for the bindings of buttons and clips.</summary>
public class EventSender : Component
{
    public void Send(string msg) => EventManager.Send(msg);

    public void Send(string msg, object obj) => EventManager.Send(msg, EventParam.Create(obj));
}
