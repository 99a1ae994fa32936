using System.Reflection;

namespace KOL.Vantor.Table;

/// <summary>The base of the classes that hold one constant for each row of a table.</summary>
public abstract class TableKeyBase<T>
{
    /// <summary>Makes the constants of the class known by their names.</summary>
    public static void SetKeyMap(Type type) => TableKeyStringMap.Add(type, type
        .GetFields(BindingFlags.Public | BindingFlags.Static)
        .Where(field => field.FieldType == typeof(TableItemKey<T>))
        .ToDictionary(field => ((TableItemKey<T>)field.GetValue(null)).Index, field => field.Name));

    /// <summary>The same for classes that know their names: in the order of their numbers, one a line.</summary>
    protected static void SetKeyNames(string names) => TableKeyStringMap.Add(typeof(T), names.Split('\n'));
}
