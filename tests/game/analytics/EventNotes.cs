namespace Tests;

/// <summary>Writes down what reaches a module.</summary>
class EventNotes : IEventModule
{
    public readonly List<string> Events = [];
    public readonly Dictionary<string, string> Properties = [];

    public void Send(LogEventData record) => Events.Add($"{record.Name} {string.Join(" ", record.Params.Select(param => $"{param.Name}={param}"))}".TrimEnd());

    public void UpdateProperty(string propertyName, string value) => Properties[propertyName] = value;

    /// <summary>What came since the last time, each without what all events tell.</summary>
    public List<string> Take()
    {
        var taken = Events.ConvertAll(text => text.Split(" SESSION_COUNT=")[0].Split(" TIME_SINCE")[0]);
        Events.Clear();
        return taken;
    }
}
