/// <summary>A number that is sent as it is and as a text of at least four digits.</summary>
public readonly struct IntString(int source, string vstring)
{
    public int source { get; } = source;
    public string vstring { get; } = vstring;

    public static string STRING(int i) => i.ToString("0000");

    public static implicit operator IntString(int i) => new(i, STRING(i));
}
