namespace Generator;

/// <summary>All of a tab that its classes depend on. Two that look the same are equal.</summary>
sealed class Tab(string name) : IEquatable<Tab>
{
    public string Name { get; } = name;
    public List<Column> Columns { get; } = [];

    /// <summary>In the order of the rows; the second is the type of a constant.</summary>
    public List<(string Name, string Type)> Keys { get; } = [];

    public List<string> Problems { get; } = [];

    public bool Equals(Tab other) => other is not null && Name == other.Name
        && Columns.SequenceEqual(other.Columns) && Keys.SequenceEqual(other.Keys) && Problems.SequenceEqual(other.Problems);

    public override bool Equals(object other) => Equals(other as Tab);

    public override int GetHashCode() => Name.GetHashCode() * 31 + Keys.Count;
}
