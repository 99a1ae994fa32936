/*
 * Answers whether one type counts as another and whether it has an event, keeping the answers in
 * static dictionaries that are never emptied. AreMatchingTypes joins the class test and the
 * interface test, and both compare through Matches. DynamicProxy uses HasEvent to tell events from
 * other members.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace DynamicProxyImplementation;

/// <summary>Questions about types, each answered once.</summary>
public static partial class TypeHelper
{
    static readonly ConcurrentDictionary<(Type, Type), bool> subclasses = [];
    /// <summary>
    /// Kept apart from subclasses, as the same pair can differ: List&lt;int&gt; implements IList
    /// but doesn't derive from it.
    /// </summary>
    static readonly ConcurrentDictionary<(Type, Type), bool> implementations = [];
    static readonly ConcurrentDictionary<(Type, string), EventInfo> events = [];

    /// <summary>A class counts as one of its own, and a generic one as one of its definition.</summary>
    public static bool IsSubclassOf(Type toCheck, Type baseType)
    {
        ArgumentNullException.ThrowIfNull(toCheck);
        ArgumentNullException.ThrowIfNull(baseType);
        return subclasses.GetOrAdd((toCheck, baseType), static pair =>
        {
            // With a class Names : List<string> and the base List<>, Names itself fails and the
            // next step, List<string>, matches by its definition.
            for (var type = pair.Item1; type is not null && type != typeof(object); type = type.BaseType)
                if (Matches(type, pair.Item2)) return true;
            // The loop stops short of object, so that base is settled here.
            return pair.Item1.IsSubclassOf(pair.Item2);
        });
    }

    public static bool IsImplementingInterface(Type toCheck, Type interfaceType)
    {
        ArgumentNullException.ThrowIfNull(toCheck);
        ArgumentNullException.ThrowIfNull(interfaceType);
        // GetInterfaces leaves out the type itself, so it is put in front; an interface thus
        // counts as implementing itself.
        return implementations.GetOrAdd((toCheck, interfaceType), static pair => pair.Item1.GetInterfaces().Prepend(pair.Item1).Any(type => Matches(type, pair.Item2)));
    }

    public static bool AreMatchingTypes(Type toCheck, Type baseType) => IsSubclassOf(toCheck, baseType) || IsImplementingInterface(toCheck, baseType);

    public static bool HasEvent(Type type, string name) => GetEventInfo(type, name) is not null;

    /// <summary>Also finds what the type's interfaces declare.</summary>
    public static EventInfo GetEventInfo(Type type, string name)
    {
        ArgumentNullException.ThrowIfNull(type);
        ArgumentException.ThrowIfNullOrWhiteSpace(name);
        return events.GetOrAdd((type, name), static key => key.Item1.GetEvent(key.Item2)
            ?? key.Item1.GetInterfaces().Select(parent => GetEventInfo(parent, key.Item2)).FirstOrDefault(found => found is not null));
    }

    /// <summary>
    /// Variance plays no part: IEnumerable&lt;string&gt; doesn't match IEnumerable&lt;object&gt;.
    /// </summary>
    static bool Matches(Type type, Type wanted) => type == wanted || type.IsGenericType && type.GetGenericTypeDefinition() == wanted;
}
