/*
 * Finds methods by name through reflection and calls them on the components of an object. Send
 * asks ReceiverOf for the method of each component; a type is searched once per name and answered
 * from the shared dictionary after that. Call then fits the argument to the parameter and invokes.
 */
using System.Reflection;

namespace Engine;

/// <summary>Calls methods by their names, for what is bound in data and not in code.</summary>
public static class Messages
{
    sealed record Receiver(MethodInvoker Call, Type? Takes);

    /// <summary>
    /// Null is stored too, so a type without the method isn't searched again.
    /// </summary>
    static readonly Dictionary<(Type, string), Receiver?> known = [];

    /// <summary>Calls the method on each component of the object that has it. Methods without a parameter leave the argument aside.</summary>
    /// <returns>Whether any had it.</returns>
    public static bool Send(this SceneObject o, string method, object? argument = null)
    {
        var found = false;
        // Works on a copy, since a called method may add or remove components.
        using var lease = Buffers<Component>.Rent(out var components);
        components.AddRange(o.Components);
        foreach (var component in components)
        {
            if (component.Destroyed || ReceiverOf(component.GetType(), method) is not { } receiver) continue;
            found = true;
            Call(component, receiver, argument);
        }
        return found;
    }

    static void Call(Component component, Receiver receiver, object? argument)
    {
        // Failed conversions land here too: the error is logged and the next component still gets
        // its call.
        try
        {
            if (receiver.Takes is null) receiver.Call.Invoke(component);
            else receiver.Call.Invoke(component, Fitting(argument, receiver.Takes));
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, component.ToString());
        }
    }

    /// <summary>
    /// The text "0.5" becomes 0.5 for a float parameter, whatever the culture of the machine.
    /// </summary>
    static object? Fitting(object? argument, Type type) =>
        argument is null || type.IsInstanceOfType(argument) ? argument : Convert.ChangeType(argument, type, System.Globalization.CultureInfo.InvariantCulture);

    static Receiver? ReceiverOf(Type type, string method)
    {
        if (!known.TryGetValue((type, method), out var receiver)) known[(type, method)] = receiver = Look(type, method);
        return receiver;
    }

    /// <summary>
    /// Climbs class by class and stops before Component, so the most derived match wins and private
    /// methods of base classes are found too.
    /// </summary>
    static Receiver? Look(Type type, string name)
    {
        for (var at = type; at != typeof(Component) && at is not null; at = at.BaseType)
            foreach (var method in at.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (method.Name == name && !method.IsGenericMethod && method.GetParameters() is { Length: < 2 } parameters)
                    return new Receiver(MethodInvoker.Create(method), parameters.Length == 0 ? null : parameters[0].ParameterType);
        return null;
    }
}
