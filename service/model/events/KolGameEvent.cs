using System.Text;
using Newtonsoft.Json;

namespace KOL.Base.Test;

/// <summary>Something that happened to a player from outside: a battle of another one, items that were sent.</summary>
public class KolGameEventData
{
    public string ContentId { get; set; }
    public string CategoryId { get; set; }
    public string EventType { get; set; }
    /// <summary>The event as JSON in UTF-8.</summary>
    public byte[] Payload { get; set; }
    public string BaseEventId { get; set; }
}

public class KolGameEventContext
{
    public string EventId { get; set; }
    public ProfileMetadata Sender { get; set; }
    public KolGameEventData Data { get; set; }
    public DateTime CreatedAt { get; set; }

    internal IKolGameEventBase Read(Type eventType) => (IKolGameEventBase)JsonConvert.DeserializeObject(Encoding.UTF8.GetString(Data.Payload), eventType, CollectionsAsWritten.Settings);
}

public interface IKolGameEventBase
{
    string EventId { get; set; }
    DateTime CreatedAt { get; set; }
    string BaseEventId { get; set; }

    /// <summary>Answers the data as it is after the event.</summary>
    U InvokeHandler<U>(U userGameData, int currentRevision, IKolGameEventBase evt, KolGameEventHandlerHelper helper) where U : KolUserGameData;
}

/// <typeparam name="T">The class itself.</typeparam>
public abstract class KolGameEventBase<T> : IKolGameEventBase where T : KolGameEventBase<T>
{
    public virtual string EventId { get; set; }
    public virtual DateTime CreatedAt { get; set; }
    public virtual string BaseEventId { get; set; }

    public virtual U InvokeHandler<U>(U userGameData, int currentRevision, IKolGameEventBase evt, KolGameEventHandlerHelper helper) where U : KolUserGameData =>
        HandleEvents(userGameData, currentRevision, (T)evt, helper);

    public abstract U HandleEvents<U>(U userGameData, int currentRevision, T evt, KolGameEventHandlerHelper helper) where U : KolUserGameData;
}

/// <summary>Makes changes of items known. Whoever sent them applies them.</summary>
[GameEvent("", "default", "ITEM_UPDATE")]
public class KolGameEventItemUpdated : KolGameEventBase<KolGameEventItemUpdated>
{
    public KolItemUpdate[] ItemUpdate { get; set; }

    public override U HandleEvents<U>(U userGameData, int currentRevision, KolGameEventItemUpdated evt, KolGameEventHandlerHelper helper) =>
        throw new NotImplementedException("Whoever sent the items applies them.");
}

/// <summary>An event that a command wants to happen to a player.</summary>
public class KolGameEventAddData
{
    public IKolGameEventBase Event { get; set; }
    public string BaseEventId { get; set; }
    public string SenderProfileId { get; set; }
}

public class KolGameEventHandlerMapItem
{
    public Type EventBaseType { get; set; }
    public GameEventAttribute Attribute { get; set; }
    /// <summary>Null for a game's own: one is made for each call.</summary>
    public IKolGameEventBase Event { get; set; }
}
