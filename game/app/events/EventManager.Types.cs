/// <summary>A listener of typed events.</summary>
public interface IEventBase;

/// <summary>Hears the events of one type. A class may listen to several types.</summary>
public interface IEvent<T> : IEventBase
{
    void OnEvent(T eventType);
}

// Beside the channels: events that are values of a type of their own, without names.
public static partial class EventManager
{
    static Dictionary<Type, List<IEventBase>> _subscribersList = [];

    /// <summary>Forgets all listeners of typed events.</summary>
    public static void InitializeStatics() => _subscribersList = [];

    /// <summary>Who listens to the type already stays as it is.</summary>
    public static void AddListener<T>(IEvent<T> listener) where T : struct
    {
        if (SubscriptionExists(typeof(T), listener)) return;
        if (!_subscribersList.TryGetValue(typeof(T), out var listeners)) _subscribersList[typeof(T)] = listeners = [];
        listeners.Add(listener);
    }

    public static void RemoveListener<T>(IEvent<T> listener) where T : struct
    {
        if (!_subscribersList.TryGetValue(typeof(T), out var listeners)) return;
        var place = PlaceOf(listener, listeners);
        if (place < 0) return;
        listeners.RemoveAt(place);
        if (listeners.Count == 0) _subscribersList.Remove(typeof(T));
    }

    /// <summary>The latest to join hears it first.</summary>
    public static void TriggerEvent<T>(T newEvent) where T : struct
    {
        if (!_subscribersList.TryGetValue(typeof(T), out var listeners)) return;
        for (var i = listeners.Count - 1; i >= 0; i--)
            if (i < listeners.Count) ((IEvent<T>)listeners[i]).OnEvent(newEvent);
    }

    public static bool SubscriptionExists(Type type, IEventBase receiver) =>
        _subscribersList.TryGetValue(type, out var listeners) && PlaceOf(receiver, listeners) >= 0;

    static int PlaceOf(IEventBase listener, List<IEventBase> listeners) =>
        listeners.FindLastIndex(other => ReferenceEquals(other, listener));
}

/// <summary>Lets a listener register itself: <c>this.AddListener&lt;SomeEvent&gt;()</c>.</summary>
public static class EventRegister
{
    public static void AddListener<EventType>(this IEvent<EventType> caller) where EventType : struct => EventManager.AddListener(caller);

    public static void RemoveListener<EventType>(this IEvent<EventType> caller) where EventType : struct => EventManager.RemoveListener(caller);
}
