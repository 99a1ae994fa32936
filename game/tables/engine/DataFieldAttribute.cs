namespace KOL.Vantor.Table;

/// <summary>A property that holds a column. The importer matches columns and properties by this order.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class DataFieldAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
