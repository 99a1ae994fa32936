namespace KOL.Base;

/// <summary>A member of game data whose reads and writes are noted. It is stored under the name.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public class DataAccessAttribute(string name) : Attribute
{
    public string Name { get; } = name;
    /// <summary>Where the member begins and ends in the list of its class's members.</summary>
    public int StartOrder { get; set; }
    public int EndOrder { get; set; }
}

/// <summary>A stored value.</summary>
public class FieldAttribute(string name) : DataAccessAttribute(name);

/// <summary>A group that is stored in a block of its own.</summary>
public class PlayDataAttribute(string name) : DataAccessAttribute(name);
