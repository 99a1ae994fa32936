/// <summary>A named value of an event: a text, a 64-bit number or a double.</summary>
public interface ILogEventParam
{
    string Name { get; }
    string ToString();
}

public readonly struct LogEventParam<T>(string name, T value) : ILogEventParam
{
    public string Name => name;
    public T Value => value;

    public override string ToString() => string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{value}");
}
