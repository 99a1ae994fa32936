/*
 * Spreads events and player properties to the attached modules, in the order in which they were
 * attached. The static methods go through the one Instance, and numbers and booleans become text
 * before they reach the string overload of UpdateUserPropertyInternal. Initialize supplies the
 * words for true and false and must run before a boolean is converted, since both are null until
 * then. An exception from one module ends the loop, so the modules after it miss that event.
 */
using System.Globalization;

/// <summary>What a true and a false are called in events.</summary>
public struct LogEventSystemConfiguration
{
    public string @true;
    public string @false;
}

/// <summary>Takes events to where they are kept.</summary>
public interface IEventModule
{
    void Send(LogEventData record);
    void UpdateProperty(string propertyName, string value);
}

/// <summary>Hands every event, and every property of the player, to all modules. Before the first module comes they are lost.</summary>
public class LogEventSystem : Vantor.Singleton<LogEventSystem>
{
    readonly List<IEventModule> _modules = [];
    LogEventSystemConfiguration _configuration;

    public LogEventSystemConfiguration Configuration => _configuration;

    public LogEventSystem Initialize(LogEventSystemConfiguration configuration)
    {
        _configuration = configuration;
        return this;
    }

    /// <summary>
    /// Nothing is compared with what is there: a module attached twice gets each event twice.
    /// </summary>
    public LogEventSystem AttachEventLogger(IEventModule module)
    {
        _modules.Add(module);
        return this;
    }

    /// <summary>
    /// The configuration stays, so booleans can still be converted afterwards.
    /// </summary>
    public void Release() => _modules.Clear();

    public static void Send(string eventName) => Send(LogEventData.EventName(eventName));

    public static void Send(LogEventData record)
    {
        foreach (var module in Instance._modules) module.Send(record);
    }

    public static void UpdateUserProperty(string name, string value) => Instance.UpdateUserPropertyInternal(name, value);
    public static void UpdateUserProperty(string name, int value) => Instance.UpdateUserPropertyInternal(name, value);
    public static void UpdateUserProperty(string name, bool value) => Instance.UpdateUserPropertyInternal(name, value);

    public void UpdateUserPropertyInternal(string name, string value)
    {
        foreach (var module in _modules) module.UpdateProperty(name, value);
    }

    public void UpdateUserPropertyInternal(string name, int value) => UpdateUserPropertyInternal(name, ConvertUserProperty(value));
    public void UpdateUserPropertyInternal(string name, bool value) => UpdateUserPropertyInternal(name, ConvertUserProperty(value));

    public string ConvertUserProperty(bool value) => TextOf(value);
    public string ConvertUserProperty(int value) => value.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// LogEventData uses it too, which keeps booleans spelled alike in events and properties.
    /// </summary>
    internal string TextOf(bool value) => value ? _configuration.@true : _configuration.@false;
}
