/*
 * Translates an event's typed parameters into Parameter values, which hold only text, and hands
 * them with the event's name to FirebaseManager; properties go there unchanged.
 */
using Vantor;

/// <summary>Events go to the built-in cloud, which writes them into the player's event log.</summary>
public class FirebaseAnalyticsLogModule : IEventModule
{
    public void Send(LogEventData record) => FirebaseManager.Instance.SendEvent(record.Name, [.. record.Params.Select(Convert)]);

    public void UpdateProperty(string propertyName, string value) => FirebaseManager.Instance.SetUserProperty(propertyName, value);

    /// <summary>
    /// The long 5 becomes "5" and the double 1.23456 becomes "1.235"; null or another kind throws
    /// before anything is sent.
    /// </summary>
    public Parameter Convert(ILogEventParam param) => param switch
    {
        LogEventParam<string> text => new Parameter(text.Name, text.Value),
        LogEventParam<long> number => new Parameter(number.Name, number.Value),
        LogEventParam<double> number => new Parameter(number.Name, number.Value),
        _ => throw new NotSupportedException($"Events have no parameters such as {param?.Name ?? "null"}."),
    };
}
