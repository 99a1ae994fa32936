using Newtonsoft.Json.Linq;

/// <summary>What lay at a place in the database when it was read.</summary>
/// <param name="Value">Null when there was nothing.</param>
public sealed record DataSnapshot(string Key, JToken Value)
{
    public bool Exists => Value is not null;

    /// <summary>In the order of their names.</summary>
    public IEnumerable<DataSnapshot> Children => (Value as JObject)?.Properties().Select(static child => new DataSnapshot(child.Name, child.Value)) ?? [];

    public DataSnapshot Child(string name) => new(name, (Value as JObject)?[name]);
}
