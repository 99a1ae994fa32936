namespace KOL.Base;

/// <summary>Names a class of items wherever it is stored. Classes that derive from it share the name.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class ItemAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
