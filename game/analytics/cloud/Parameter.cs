using System.Globalization;

/// <summary>A named value of an event: a text or a number.</summary>
public readonly struct Parameter
{
    public Parameter(string name, string value) => (Name, Value) = (name, value ?? "");
    public Parameter(string name, long value) : this(name, value.ToString(CultureInfo.InvariantCulture)) { }
    public Parameter(string name, double value) : this(name, value.ToString("0.###", CultureInfo.InvariantCulture)) { }

    public string Name { get; }
    public string Value { get; }
}
