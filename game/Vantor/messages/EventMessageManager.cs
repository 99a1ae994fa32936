/*
 * Fills a pooled message with text and values before handing it out; after Remove nobody may keep
 * using that message, because a later call can fill it anew.
 */
using Vantor;

/// <summary>Hands out event messages and takes them back for reuse.</summary>
public class EventMessageManager : Singleton<EventMessageManager>
{
    readonly ObjectPool<EventMessage> pool = new();

    public static EventMessage CreateMessage(string msg, IEventParam ps) => Instance.MakeMessage(msg, ps);

    public EventMessage MakeMessage(string msg, IEventParam ps)
    {
        var message = pool.Get();
        message.SetMessage(msg, ps);
        return message;
    }

    public void Remove(EventMessage msg) => pool.Return(msg);
}
