using System.Reflection;

namespace KOL.Vantor.Table;

/// <summary>The stored fields of a row class by column number. They are looked up when somebody asks: few columns are ever read this way.</summary>
sealed class ColumnFields(Type itemType, Type enumType)
{
    readonly FieldInfo[] fields = new FieldInfo[enumType.GetFields(BindingFlags.Public | BindingFlags.Static).Length];
    readonly bool[] isKnown = new bool[enumType.GetFields(BindingFlags.Public | BindingFlags.Static).Length];

    public FieldInfo this[int column]
    {
        get
        {
            if (isKnown[column]) return fields[column];
            fields[column] = Find(Enum.GetName(enumType, column));
            isKnown[column] = true;
            return fields[column];
        }
    }

    // The column "key" is the property Key.
    FieldInfo Find(string name) => name is null ? null : FieldOf(name) ?? FieldOf(FlipFirst(name));

    FieldInfo FieldOf(string name)
    {
        for (var type = itemType; type is not null; type = type.BaseType)
            if (type.GetField($"<{name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly) is { } field) return field;
        return null;
    }

    static string FlipFirst(string name) => (char.IsUpper(name[0]) ? char.ToLowerInvariant(name[0]) : char.ToUpperInvariant(name[0])) + name[1..];
}
