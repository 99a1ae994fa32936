namespace Generator;

/// <summary>A column: the name and type of its property, and the expression that reads it from a packed row.</summary>
sealed class Column(string name, string type, string read) : IEquatable<Column>
{
    public string Name { get; } = name;
    public string Type { get; } = type;
    public string Read { get; } = read;

    public bool Equals(Column other) => other is not null && (Name, Type, Read).Equals((other.Name, other.Type, other.Read));

    public override bool Equals(object other) => Equals(other as Column);

    public override int GetHashCode() => Name.GetHashCode();
}
