using System.Collections.Concurrent;
using System.Reflection;

namespace DynamicProxyImplementation;

/// <summary>Questions about types, each answered once.</summary>
public static partial class TypeHelper
{
    static readonly ConcurrentDictionary<(Type, string), EventInfo> events = [];

    public static bool HasEvent(Type type, string name) => GetEventInfo(type, name) is not null;

    /// <summary>Also finds what the type's interfaces declare.</summary>
    public static EventInfo GetEventInfo(Type type, string name)
    {
        ArgumentNullException.ThrowIfNull(type);
        ArgumentException.ThrowIfNullOrWhiteSpace(name);
        return events.GetOrAdd((type, name), static key => key.Item1.GetEvent(key.Item2)
            ?? key.Item1.GetInterfaces().Select(parent => GetEventInfo(parent, key.Item2)).FirstOrDefault(found => found is not null));
    }
}
