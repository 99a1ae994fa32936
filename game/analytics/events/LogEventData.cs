/// <summary>An event with its parameters. Copies share their parameters, so calls can be chained.</summary>
public readonly struct LogEventData(string eventName)
{
    /// <summary>
    /// Created only by the constructor that takes a name: on default(LogEventData) the list is null
    /// and AddParameter throws.
    /// </summary>
    readonly List<ILogEventParam> m_logEventParams = [];

    public string Name => eventName;
    public IReadOnlyList<ILogEventParam> Params => m_logEventParams;

    public static LogEventData EventName(string eventName) => new(eventName);

    /// <summary>
    /// Sent as text, in the words configured at this moment, so LogEventSystem.Initialize has to
    /// come first.
    /// </summary>
    public LogEventData Parameter(string name, bool value) => Parameter(name, LogEventSystem.Instance.TextOf(value));
    public LogEventData Parameter(string name, string value) => AddParameter(new LogEventParam<string>(name, value));
    public LogEventData Parameter(string name, int value) => Parameter(name, (long)value);
    public LogEventData Parameter(string name, long value) => AddParameter(new LogEventParam<long>(name, value));
    public LogEventData Parameter(string name, double value) => AddParameter(new LogEventParam<double>(name, value));
    /// <summary>
    /// The IntString 7 under the name STEP gives STEP_1 as the number 7 and STEP_2 as the text
    /// "0007".
    /// </summary>
    public LogEventData Parameter(string name, IntString value) => Parameter(name + "_1", value.source).Parameter(name + "_2", value.vstring);

    public LogEventData AddParameter(ILogEventParam parameter)
    {
        m_logEventParams.Add(parameter);
        return this;
    }
}
