/*
 * Finds the handlers of events and applies events to a player's data. Handlers stand in two
 * dictionaries, by name and by class of the event, but the update of items is answered from a
 * field before either is asked, so it needs no entry. ApplyPlayDataEvents takes a handler found
 * this way and runs the events in order, each on the data that the one before returned.
 */
namespace KOL.Base.Test;

public partial class KolCommandService<U>
{
    /// <summary>
    /// Event is filled in, so the same object handles the calls for this event instead of a new one
    /// being made for each.
    /// </summary>
    readonly KolGameEventHandlerMapItem ItemUpdateEventHandlerMapItem = new()
    {
        EventBaseType = typeof(KolGameEventItemUpdated),
        Attribute = new GameEventAttribute("", "default", "ITEM_UPDATE"),
        Event = new KolGameEventItemUpdated(),
    };

    readonly KolDefaultGameEventConflictionResolver DefaultGameEventConflictionResolver = new();

    public virtual Dictionary<string, KolGameEventHandlerMapItem> EventHandlersByName { get; set; } = [];
    public virtual Dictionary<Type, KolGameEventHandlerMapItem> EventHandlersByType { get; set; } = [];
    public virtual Dictionary<string, IKolGameEventConflictionResolver> GameEventConflictionResolvers { get; set; } = [];

    /// <summary>
    /// Keys are in lower case: "Arena", "Default" and "WIN" are looked up as "arena:default:win".
    /// An event that isn't known gives null.
    /// </summary>
    public virtual KolGameEventHandlerMapItem GetEventHandler(string contentId, string categoryId, string eventType) =>
        (contentId, categoryId, eventType) is ("", "default", "ITEM_UPDATE") ? ItemUpdateEventHandlerMapItem
            : EventHandlersByName.GetValueOrDefault($"{contentId}:{categoryId}:{eventType}".ToLowerInvariant());

    /// <summary>
    /// The class must match exactly; one derived from a known event isn't found.
    /// </summary>
    public virtual KolGameEventHandlerMapItem GetEventHandlerByParamType(Type type) =>
        type == typeof(KolGameEventItemUpdated) ? ItemUpdateEventHandlerMapItem : EventHandlersByType.GetValueOrDefault(type);

    public virtual IKolGameEventConflictionResolver GetGameEventConflictionResolver(string categoryId) =>
        GameEventConflictionResolvers.GetValueOrDefault(categoryId, DefaultGameEventConflictionResolver);

    /// <summary>All events of a call see the same revision, and the call counts as one.</summary>
    public virtual KolUserGameData ApplyPlayDataEvents(KolUserGameData data, KolGameEventHandlerMapItem handlerMapItem, int dataRevision,
        KolGameEventContext[] playDataEventContexts, string profileId, out int newRevision)
    {
        // Ids and new objects come from the data as it was passed in, through one helper for all
        // events of the call.
        var helper = new KolGameEventHandlerHelper(profileId)
        {
            IdGenerator = new KolItemIdGenerator(data),
            Factory = KolDataFactory.CreateAccessMonitoringFactory(data),
        };
        var handler = handlerMapItem.Event ?? (IKolGameEventBase)Activator.CreateInstance(handlerMapItem.EventBaseType);
        // With revision 7 and three events, each handler sees 7 and the caller gets 8. Without
        // events the data comes back as it was, but the revision still becomes 8.
        foreach (var context in playDataEventContexts) data = handler!.InvokeHandler((U)data, dataRevision, context.Read(handlerMapItem.EventBaseType), helper);
        newRevision = dataRevision + 1;
        return data;
    }
}
