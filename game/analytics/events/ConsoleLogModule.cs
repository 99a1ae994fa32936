/*
 * Turns an event into rich text, its name in bold and then a line for each parameter, but only
 * when Convert is called; as a module it ignores events and properties.
 */
using System.Text;

/// <summary>Writes events as texts, for whoever wants to read them. It sends nothing.</summary>
public class ConsoleLogModule : IEventModule
{
    static readonly StringBuilder text = new();

    public void Send(LogEventData record) { }

    public void UpdateProperty(string propertyName, string value) { }

    public string Convert(LogEventData record)
    {
        // The builder is shared by all instances, so it is cleared first, and two threads must not
        // convert at once.
        text.Clear().Append("<b>").Append(record.Name).Append("</b>").AppendLine();
        foreach (var param in record.Params)
        {
            if (param is not (LogEventParam<string> or LogEventParam<long> or LogEventParam<double>)) throw new NotSupportedException($"{record.Name} has a parameter of an unknown kind.");
            text.Append(param.Name).Append(" : ").Append(param).AppendLine();
        }
        return text.ToString();
    }
}
